import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import { APIRoutes } from '@/core/server/config';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { WebPage } from '@/platform/WebPage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';

import { CHATBOT } from '../components/ChatbotRow';

/** The school's chatbot: a page of its server, in which the whole conversation runs. */
export function ChatbotScreen() {
  const token = useSelector(({ user }: CoreState) => user.token);
  const [state, setState] = useState({ attempt: 0, loading: true, failed: false });
  const { attempt, loading, failed } = state;
  return (
    <View style={styles.page}>
      <NavbarInternal title={CHATBOT} onPressLeft={navigateToBack} />
      <ConnectionErrorView
        loading={loading}
        show={failed}
        action={() => setState({ attempt: attempt + 1, loading: true, failed: false })}
      />
      <View style={styles.web}>
        {!failed && (
          <WebPage
            key={attempt}
            fills
            title={CHATBOT}
            address={`${APIRoutes.ROOT}/es/api/v1/news/render_news/?type=bot`}
            authorization={`JWT ${token}`}
            onLoading={(now) => setState((before) => ({ ...before, loading: now }))}
            onFail={() => setState({ attempt, loading: false, failed: true })}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  web: { flex: 1, paddingTop: 10, paddingHorizontal: 20, paddingBottom: 20 },
});
