/*
 * Shows a web address in a card with a way back and a link that opens it outside. The form of the
 * address and the platform choose the body: a notice, the embedded page, or a waiting text while
 * there is no address. Addresses for another app are also opened without a press, by an effect.
 */
import { useEffect } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';

import { openLink } from '@/core/alerts';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';
import { WebFrame } from '../base/WebFrame';

interface Props {
  title: string;
  /** The page's address; empty while it is not known. */
  address: string;
  /**
   * Called on each press of the back button; leaving only swaps the arrow for a spinner and marks
   * the button busy.
   */
  onPressLeft: () => void;
  /** The way back takes a moment. */
  leaving?: boolean;
  /** The page does not let itself be shown within another one, as a browser would do it. */
  standsAlone?: boolean;
}

/** Addresses such as "mailto:" are for another app, which opens at once. */
const OTHER_APP = /^(?!https?:|about:|data:|blob:|javascript:)[a-z][a-z\d+-]*:/i;

/** Shows a page of the web within the app, and offers to open it in the browser. */
export function LinkCard({
  title,
  address,
  onPressLeft,
  leaving = false,
  standsAlone = false,
}: Props) {
  // True for a scheme outside the excluded ones: "mailto:" and "tel:" match, "https:" is ruled out
  // by the lookahead in either case of letters. An empty address has no scheme and gives false, so
  // nothing is opened before the address is known.
  const leavesApp = OTHER_APP.test(address);
  // standsAlone counts only on the web, where the page would sit within another one; on a device
  // such a page is still embedded.
  const opensOutside = leavesApp || (standsAlone && Platform.OS === 'web');
  // Runs after the first render and again when the address changes, not on other renders, so a new
  // title or leaving does not open the other app a second time. A page that merely stands alone is
  // not opened here; the user presses the link for that.
  useEffect(() => {
    if (leavesApp) void openLink(address);
  }, [address, leavesApp]);
  // The notice is tested before the address, so an address for another app never reaches WebFrame.
  // The key on WebFrame mounts a new frame for each address instead of reusing the one that shows
  // the last page.
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <View style={styles.header}>
          <Tap label="Volver" state={{ busy: leaving }} onPress={onPressLeft} style={styles.back}>
            {leaving ? (
              <Spinner color={ThemeColors.white} />
            ) : (
              <FontAwesome name="angle-left" size={25} color={ThemeColors.white} />
            )}
          </Tap>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
        <Tap role="link" onPress={() => openLink(address)} style={styles.outside}>
          <Text style={[styles.text, { color: ThemeColors.green }]}>
            Abrir en el navegador {'\u00A0'}
            <FontAwesome name="share" size={14} />
          </Text>
        </Tap>
        {opensOutside ? (
          <Text style={styles.text}>
            {leavesApp
              ? 'Este enlace se abre en otra aplicación. Al terminar, vuelve aquí.'
              : 'Esta página se abre en otra ventana. Al terminar, vuelve aquí.'}
          </Text>
        ) : address ? (
          <View style={styles.web}>
            <WebFrame
              key={address}
              fills
              showsRefusals
              address={address}
              title={title || 'Enlace'}
              wait={WAIT}
            />
          </View>
        ) : (
          WAIT
        )}
      </View>
    </View>
  );
}

/**
 * The base of the title and of the running text, which differ in colour and alignment.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold };

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, backgroundColor: ThemeColors.grayLight1 },
  card: {
    flex: 1,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: ThemeColors.white,
  },
  header: {
    ...GlobalStyles.border_bottom,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
  },
  back: {
    ...GlobalStyles.xy_center,
    width: 40,
    height: 40,
    borderRadius: 5,
    backgroundColor: ThemeColors.grayDark2,
  },
  title: { ...text, flex: 1, color: ThemeColors.grayDark2, textAlign: 'right' },
  outside: { paddingTop: 20, paddingBottom: 10 },
  text: { ...text, ...GlobalStyles.text_center, color: ThemeColors.grayDark2 },
  web: { flex: 1, marginTop: 10 },
});

/**
 * Must stand below styles, since it reads styles.text as soon as the module loads. LinkCard can
 * use it from above because it runs only later. The same element serves while the address is
 * missing and as the wait of WebFrame, so the text stays the same when the address arrives.
 */
const WAIT = <Text style={styles.text}>Cargando enlace, por favor espere</Text>;
