/*
 * Frames a web page of the server under the app's own title bar. The conversation happens inside
 * that page; this screen supplies its address and the user's token, and the bar's left button
 * leads back.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import { APIRoutes } from '@/core/server/config';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { WebFrame } from '@/ui/base/WebFrame';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';

import { CHATBOT } from '../components/ChatbotRow';

/** The school's chatbot: a page of its server, in which the whole conversation runs. */
export function ChatbotScreen() {
  // Selected from the store, so a changed token renders the frame again with the new
  // authorization.
  const token = useSelector(({ user }: CoreState) => user.token);
  return (
    <View style={styles.page}>
      <NavbarInternal title={CHATBOT} onPressLeft={navigateToBack} />
      <View style={styles.web}>
        <WebFrame
          fills
          title={CHATBOT}
          address={`${APIRoutes.ROOT}/es/api/v1/news/render_news/?type=bot`}
          authorization={`JWT ${token}`}
        />
      </View>
    </View>
  );
}

/**
 * Both levels need flex: 1, so that the frame has the height left under the bar to fill.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.white },
  web: { flex: 1, paddingTop: 10, paddingHorizontal: 20, paddingBottom: 20 },
});
