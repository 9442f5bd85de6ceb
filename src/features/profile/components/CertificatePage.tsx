/*
 * Lays out the frame of a certificate page: the heading and the children scroll together, foot
 * stays below them, and a success notice shows while isSaved is true. It keeps no state, so what
 * is saved and when the notice ends is for the parent to decide.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { profileTexts } from '@/ui/cards/profileTexts';
import { InnerPage } from '@/ui/frame/InnerPage';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

interface Props {
  heading: string;
  onBack: () => void;
  /** The certificate has got to the server. */
  isSaved?: boolean;
  /**
   * Runs when the notice's button is pressed. Nothing here turns the notice off, so the parent has
   * to reset isSaved or leave the page in this call.
   */
  onSeen?: () => void;
  /** Stays at the bottom of the page. */
  foot?: ReactNode;
  children: ReactNode;
}

/** A page about the user's vaccination certificate. */
export const CertificatePage = ({
  heading,
  onBack,
  isSaved = false,
  onSeen,
  foot,
  children,
}: Props) => (
  <InnerPage title="Carnet de vacunacion" onPressLeft={onBack}>
    <KeyboardScroll contentStyle={styles.content}>
      <Text accessibilityRole="header" style={profileTexts.heading}>
        {heading}
      </Text>
      {children}
    </KeyboardScroll>
    <View style={styles.foot}>{foot}</View>
    <NoticeWindow
      visible={isSaved}
      icon="check-circle"
      title="¡Bien Hecho!"
      text="¡Se guardó la información de tu vacuna con éxito!"
      buttons={[{ text: GLOBAL_STRS.CLOSE, onPress: onSeen }]}
    />
  </InnerPage>
);

const styles = StyleSheet.create({
  content: { gap: 15, padding: 10 },
  foot: { padding: 10 },
});
