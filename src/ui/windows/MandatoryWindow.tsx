/*
 * Lays its children in a card over the app and never closes itself. The close control and the
 * system's request to close lead to the same place: a notice with the reason why the user must
 * stay. The window goes only when its parent turns `visible` off, so the parent has to notice that
 * the task is done.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { Tap } from '../base/Tap';

import { NoticeWindow } from './NoticeWindow';
import { WindowPage } from './PageModal';
import { ScreenModal } from './ScreenModal';

interface Props {
  label: string;
  visible: boolean;
  /** Why the user cannot go on yet: what "Cerrar" answers. */
  reason: string;
  children: ReactNode;
}

/** A window over the whole app that stays until the user has done what it asks. */
export function MandatoryWindow({ label, visible, reason, children }: Props) {
  // Concerns the notice alone. It gets no `onClose`, so the back button leaves it open and only
  // its own button sets this to false again.
  const [explains, setExplains] = useState(false);
  // The notice is a child of the window, not its neighbour, so that it opens from the modal that
  // is already showing and lies above it.
  return (
    <ScreenModal
      everywhere
      transparent
      label={label}
      visible={visible}
      animationType="fade"
      onRequestClose={() => setExplains(true)}
    >
      <WindowPage style={styles.backdrop}>
        <View style={styles.content}>
          <Tap onPress={() => setExplains(true)} style={styles.close}>
            <Text style={styles.closeText}>{GLOBAL_STRS.CLOSE}</Text>
          </Tap>
          <View style={styles.card}>{children}</View>
        </View>
      </WindowPage>
      <NoticeWindow
        visible={explains}
        icon="exclamation-circle"
        text={reason}
        buttons={[{ text: 'CERRAR', onPress: () => setExplains(false) }]}
      />
    </ScreenModal>
  );
}

/**
 * `backdrop` is applied after the page's own style and so replaces its border colour and white
 * background. `flexShrink` keeps a tall form within the screen, where its own scroll view can take
 * over.
 */
const styles = StyleSheet.create({
  backdrop: { borderColor: ThemeColors.transparent, backgroundColor: ThemeColors.black80 },
  content: { flex: 1, justifyContent: 'center', paddingHorizontal: 8, paddingVertical: 20 },
  close: { alignSelf: 'flex-end', padding: 12 },
  closeText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.white },
  card: {
    flexShrink: 1,
    padding: 15,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: ThemeColors.white,
  },
});
