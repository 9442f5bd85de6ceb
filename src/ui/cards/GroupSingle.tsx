import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { FontAwesome, IcomoonIcon } from '../base/icons';
import { Tap } from '../base/Tap';
import { TickIcon } from '../fields/TickRow';

import { BlockCard } from './BlockCard';

interface Props {
  id: Id;
  title: string;
  /** How many students it has; without any there is nothing to do for it. */
  number?: number;
  /** The colour of its grade. */
  bg?: string;
  /** The roll has been called today. */
  attendance_today?: boolean;
  /** The families have been told today who is absent. */
  notification_absence_today?: boolean;
  show_notification?: boolean;
  onSelected: (id: Id) => void;
  onClickNotification?: (id: Id) => void;
}

const roll = (size: number, color: string) => (
  <IcomoonIcon name="clipboard-list" size={size} color={color} />
);

/** A group of students, with what has been done for it today; each of both can be done once a day. */
export function GroupSingle({
  id,
  title,
  number,
  bg,
  attendance_today = false,
  notification_absence_today = false,
  show_notification = true,
  onSelected,
  onClickNotification,
}: Props) {
  const isEmpty = number === 0;
  const isOver = attendance_today || isEmpty;
  return (
    <BlockCard
      title={title}
      detail={isEmpty ? '0 Estudiante(s)' : undefined}
      color={isOver ? ThemeColors.gray : bg}
      icon={roll(40, ThemeColors.white)}
      disabled={isOver}
      onPress={() => onSelected(id)}
    >
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={attendance_today ? 'Lista llamada' : 'Lista sin llamar'}
        style={styles.mark}
      >
        {roll(20, ThemeColors.grayDark7)}
        <TickIcon checked={attendance_today} />
      </View>
      {show_notification && (
        <Tap
          role="checkbox"
          label={`Avisar ausencias de ${title}`}
          state={{ checked: notification_absence_today }}
          disabled={notification_absence_today || isEmpty}
          onPress={() => onClickNotification?.(id)}
          style={styles.mark}
        >
          <FontAwesome name="bell" size={20} color={ThemeColors.grayDark7} />
          <TickIcon checked={notification_absence_today} />
        </Tap>
      )}
    </BlockCard>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44, paddingRight: 10 },
});
