import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { openOutside } from './links';
import { reportHeight } from './pageHeight';

type Content =
  | {
      address: string;
      /** The Authorization header that the page's server asks for. */
      authorization?: string;
    }
  | {
      /** A whole page that the app holds as text. */
      html: string;
    };

export type WebPageProps = Content & {
  /** What a screen reader says that it is. */
  title: string;
  /** The page fills its place and scrolls there; otherwise it is as high as its content. */
  fills?: boolean;
  /** Tells that a page begins to load, and that it is there. */
  onLoading?: (loading: boolean) => void;
  onFail?: () => void;
  /** Gets the links that the user follows, and the page stays; without it they open in the page. */
  onLink?: (address: string) => void;
  /** Links that open in the page all the same. */
  followsLink?: (address: string) => boolean;
  /** Shows what a site answers when it refuses a page, as a browser does. */
  showsRefusals?: boolean;
};

/** Every other kind of address, such as "mailto:", is for another app. */
const INSIDE = /^(https?|about|data|blob):/i;
const SCRIPT = `${reportHeight('window.ReactNativeWebView.postMessage')}; true`;

const withoutAnchor = (address: string) => address.split('#')[0];

/** Shows a web page within a screen. */
export function WebPage({
  title,
  fills = false,
  onLoading,
  onFail,
  onLink,
  followsLink,
  showsRefusals,
  ...content
}: WebPageProps) {
  const [height, setHeight] = useState(1);
  const shown = useRef('');

  const source =
    'html' in content
      ? { html: content.html }
      : {
          uri: content.address,
          headers: content.authorization ? { Authorization: content.authorization } : undefined,
        };

  /** A page that is still loading may lead on by itself; from then on it is the user who does. */
  const opens = (address: string) =>
    !onLink ||
    !shown.current ||
    !/^https?:/i.test(address) ||
    withoutAnchor(address) === withoutAnchor(shown.current) ||
    Boolean(followsLink?.(address));

  return (
    <WebView
      source={source}
      originWhitelist={['*']}
      accessibilityLabel={title}
      injectedJavaScript={fills ? undefined : SCRIPT}
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || height)}
      onLoadStart={() => {
        shown.current = '';
        onLoading?.(true);
      }}
      onLoad={({ nativeEvent }) => {
        shown.current = nativeEvent.url || 'about:blank';
        onLoading?.(false);
      }}
      onError={onFail}
      onHttpError={showsRefusals ? undefined : onFail}
      renderError={() => <View style={styles.empty} />}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (!INSIDE.test(url)) {
          void openOutside(url);
          return false;
        }
        if (isTopFrame === false || opens(url)) return true;
        onLink?.(url);
        return false;
      }}
      // An iPhone would keep what the page stores, also for the next user of the app.
      incognito={Platform.OS === 'ios'}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      scalesPageToFit={fills}
      scrollEnabled={fills}
      nestedScrollEnabled
      style={fills ? styles.filling : [styles.growing, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  empty: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  filling: { flex: 1 },
  growing: { flex: 0, backgroundColor: 'transparent' },
});
