import { type ReactElement, useState } from 'react';
import { View } from 'react-native';

import { WebPage, type WebPageProps } from '@/platform/WebPage';

import { ConnectionErrorView } from './ConnectionErrorView';
import { GlobalStyles } from './GlobalStyles';

type Props = WebPageProps & {
  /** Stands above the page while it loads; a spinner by default. */
  wait?: ReactElement;
};

/** A web page that shows how it loads, and can be asked for again when it does not come. */
export function WebFrame({ wait, ...page }: Props) {
  const [state, setState] = useState({ attempt: 0, loading: true, failed: false });
  const { attempt, loading, failed } = state;
  return (
    <View style={page.fills && GlobalStyles.container}>
      {loading && wait}
      <ConnectionErrorView
        loading={loading && !wait}
        show={failed}
        action={() => setState({ attempt: attempt + 1, loading: true, failed: false })}
      />
      {!failed && (
        <WebPage
          key={attempt}
          {...page}
          onLoading={(now) => setState((before) => ({ ...before, loading: now }))}
          onFail={() => setState({ attempt, loading: false, failed: true })}
        />
      )}
    </View>
  );
}
