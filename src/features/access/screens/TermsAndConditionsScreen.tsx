/*
 * Shows one of two legal documents, chosen by pyp, and lets the user accept it. The text is
 * fetched, drawn by HtmlDocument, and only its load event brings up the button. Accepting calls
 * back into the screen that opened this one and then returns there.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { getPrivacyPolicy, getTermsAndConditions } from '@/core/school/legal';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { HtmlDocument } from '@/ui/base/HtmlDocument';
import { PillButton } from '@/ui/base/PillButton';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useAnswer } from '@/ui/hooks/useLoad';

/** The school's terms or its privacy policy; accepting ticks the box of the screen below. */
export function TermsAndConditionsScreen() {
  // All parameters may be left out: the default is the terms, with a button to accept them.
  // from_profile makes the page one for reading only.
  const {
    pyp = false,
    accept_tyc,
    accept_pyp,
    from_profile = false,
  } = useParams(RouteNames.TERMS_AND_CONDITIONS);
  const { data, loading } = useAnswer(pyp ? getPrivacyPolicy : getTermsAndConditions);
  // Stays false when the answer has no body, because no document is then mounted to report its
  // load. So nobody can accept a text that was not shown.
  const [loaded, setLoaded] = useState(false);
  const title = pyp ? 'Políticas de Privacidad' : 'Terminos y Condiciones';

  const accept = () => {
    // The choice is made first, then called if it was given. The sign-in screen passes accept_tyc
    // without pyp, so its box for the terms is ticked before this page closes.
    (pyp ? accept_pyp : accept_tyc)?.();
    navigateToBack();
  };

  return (
    <InnerPage title={title} onPressLeft={navigateToBack}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <ConnectionErrorView loading={loading} />
        {Boolean(data?.title) && <Text style={styles.title}>{data?.title}</Text>}
        {data?.body && (
          <HtmlDocument body={data.body} title={title} onLoad={() => setLoaded(true)} />
        )}
        {loaded && !from_profile && (
          <PillButton
            label={pyp ? 'Acepto Políticas de privacidad' : 'Acepto Terminos y condiciones'}
            onPress={accept}
            style={styles.accept}
          />
        )}
      </ScrollView>
    </InnerPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 15, paddingVertical: 20 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    marginBottom: 15,
    fontSize: 18,
    color: ThemeColors.grayDark2,
  },
  accept: { marginTop: 40, marginHorizontal: 0 },
});
