import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { acceptPolicy, acceptTerms, type LegalDocument } from '@/core/school/legal';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { HtmlDocument } from '@/ui/base/HtmlDocument';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';
import { useAnswer } from '@/ui/hooks/useLoad';
import { MandatoryWindow } from '@/ui/windows/MandatoryWindow';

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
  ask: () => Promise<Outcome<LegalDocument>>;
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
    if (!succeeded(answer, title)) return;
    if (answer.data.status) dismiss();
    else showAlert(title);
  });

  return (
    <MandatoryWindow label={title} visible={is_visible} reason={reason}>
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
