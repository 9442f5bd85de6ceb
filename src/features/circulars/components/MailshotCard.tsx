import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { succeeded } from '@/core/alerts';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { BookmarkButton } from '@/ui/cards/MarkButtons';
import { TickIcon } from '@/ui/fields/TickRow';

import * as MailshotsActions from '../requests';
import type { Mailshot } from '../requests';

import { ShareMailshot } from './ShareMailshot';

interface Props {
  item: Mailshot;
  names: ModuleDisplayName;
  open: (id: Id) => void;
  /** While the user chooses several: whether this one is chosen, and the change of that. */
  selected?: boolean;
  toggle?: (id: Id) => void;
  /** Begins to choose several. */
  onLongPress?: (id: Id) => void;
}

/** A circular in a list; one that the user has not opened stands out. */
export const MailshotCard = memo(function MailshotCard({
  item,
  names,
  open,
  selected,
  toggle,
  onLongPress,
}: Props) {
  const { id, title = '', viewed, highlighted } = item;
  const { postInteractionSocialMailShot } = useActions(MailshotsActions);
  const highlight = async () =>
    void succeeded(await postInteractionSocialMailShot(id), names.name_plural);
  return (
    <View style={[styles.row, !viewed && styles.unseen]}>
      {selected !== undefined && (
        <Tap
          label={`Seleccionar ${title}`}
          role="checkbox"
          state={{ checked: selected }}
          onPress={() => toggle?.(id)}
          style={styles.tick}
        >
          <TickIcon checked={selected} />
        </Tap>
      )}
      <Tap
        onPress={() => open(id)}
        onLongPress={onLongPress && (() => onLongPress(id))}
        style={styles.title}
      >
        <Text style={[styles.text, !viewed && GlobalStyles.fw_bold]}>{title}</Text>
      </Tap>
      <ShareMailshot item={item} names={names} />
      <BookmarkButton highlighted={highlighted} onPress={highlight} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.hr_xs,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingLeft: 15,
    paddingRight: 5,
    backgroundColor: ThemeColors.white,
  },
  unseen: { backgroundColor: ThemeColors.grayLight6 },
  tick: { ...GlobalStyles.xy_center, width: 44, height: 44, marginLeft: -12 },
  title: { flex: 1, justifyContent: 'center', minHeight: 44, paddingVertical: 8 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
