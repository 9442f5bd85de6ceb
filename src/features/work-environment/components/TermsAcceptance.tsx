/*
 * Shows the short terms with a checkbox, and the full HTML text in a modal page that opens from
 * the words beside the box. The parent owns the acceptance and hears of changes through onChange:
 * the box toggles it, while the button at the end of the modal can only set it. The one state kept
 * here is whether the modal is open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { HtmlDocument } from '@/ui/base/HtmlDocument';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { TickIcon } from '@/ui/fields/TickRow';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { PageModal } from '@/ui/windows/PageModal';

import type { WorkEnvironmentSurvey } from '../requests';

const TITLE = 'Terminos y Condiciones';
/**
 * Used twice: as the label of the checkbox, and as the visible words that open the modal.
 */
const LABEL = 'Acepto los términos y condiciones';

interface Props {
  /**
   * May be null or lack either text. The missing text is then left out, but the box and the button
   * remain, so the user can still accept.
   */
  terms: WorkEnvironmentSurvey['terms_and_conditions_info'];
  accepted: boolean;
  onChange: (accepted: boolean) => void;
}

/** What the user accepts before he answers; its name opens the whole text. */
export function TermsAcceptance({ terms, accepted, onChange }: Props) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  // Sets true instead of toggling, so pressing it with the box already ticked leaves the box
  // ticked. Leaving the modal through close alone keeps the acceptance as it was.
  const accept = () => {
    onChange(true);
    close();
  };
  // Boolean() keeps an empty text from being rendered as a bare string inside a View, where React
  // Native expects strings to sit in a Text.
  return (
    <View>
      {Boolean(terms?.terms) && <Text style={styles.text}>{terms?.terms}</Text>}
      <View style={styles.row}>
        <Tap
          label={LABEL}
          role="checkbox"
          state={{ checked: accepted }}
          onPress={() => onChange(!accepted)}
          style={styles.tick}
        >
          <TickIcon checked={accepted} />
        </Tap>
        <Tap onPress={() => setOpen(true)} style={styles.link}>
          <Text style={[styles.text, styles.underlined]}>{LABEL}</Text>
        </Tap>
      </View>
      <PageModal label={TITLE} visible={open} onClose={close}>
        <NavbarInternal title={TITLE} onPressLeft={close} />
        <KeyboardScroll contentStyle={styles.terms}>
          {Boolean(terms?.body) && <HtmlDocument body={terms!.body!} title={TITLE} />}
          <PillButton label="ACEPTO TyC" onPress={accept} />
        </KeyboardScroll>
      </PageModal>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 },
  row: { flexDirection: 'row', alignItems: 'center' },
  tick: { ...GlobalStyles.xy_center, width: 44, height: 44, marginLeft: -12 },
  link: { flex: 1, justifyContent: 'center', minHeight: 44 },
  underlined: { color: ThemeColors.accent, textDecorationLine: 'underline' },
  terms: { gap: 20, padding: 20 },
});
