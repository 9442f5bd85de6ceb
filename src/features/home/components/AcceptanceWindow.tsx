import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import type { TimedResult } from '@/core/http';
import { acceptPolicy, acceptTerms, type LegalDocument } from '@/core/school/legal';
import type { CoreState } from '@/core/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { HtmlDocument } from '@/ui/HtmlDocument';
import { KeyboardScroll } from '@/ui/KeyboardScroll';
import { MandatoryWindow } from '@/ui/MandatoryWindow';
import { PillButton } from '@/ui/PillButton';
import { useBusy } from '@/ui/useBusy';
import { useAnswer } from '@/ui/useLoad';

const LegalActions = { acceptTerms, acceptPolicy };

interface Props {
  is_visible: boolean;
  dismiss: () => void;
  /** Why the window is there. */
  notice: string;
  /** What "Cerrar" answers. */
  reason: string;
  /** What the document is when it has no title of its own. */
  title: string;
  ask: () => Promise<TimedResult<LegalDocument>>;
  accept: keyof typeof LegalActions;
  button: string;
}

/** Shows a document of the school until the server has recorded that the user accepts it. */
export function AcceptanceWindow({
  is_visible,
  dismiss,
  notice,
  reason,
  title,
  ask,
  accept,
  button,
}: Props) {
  const username = useSelector(({ user }: CoreState) => user.profile.username);
  const actions = useActions(LegalActions);
  const { data: document } = useAnswer(ask);
  const [busy, submit] = useBusy(async () => {
    const answer = await actions[accept](username ?? '');
    if (answer.data?.status) dismiss();
  });

  return (
    <MandatoryWindow visible={is_visible} reason={reason}>
      <Text style={styles.text}>{notice}</Text>
      {Boolean(document?.title) && (
        <Text accessibilityRole="header" style={styles.title}>
          {document?.title}
        </Text>
      )}
      <KeyboardScroll contentStyle={GlobalStyles.pb_20}>
        {Boolean(document?.body) && (
          <HtmlDocument body={document?.body ?? ''} title={document?.title || title} />
        )}
      </KeyboardScroll>
      <PillButton label={button} busy={busy} onPress={submit} />
    </MandatoryWindow>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    marginVertical: 10,
    color: ThemeColors.grayDark2,
  },
});
