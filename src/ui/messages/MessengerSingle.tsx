/*
 * Draws one row of a conversation list: picture, title, beginning of the last message, response
 * line, time and unread count. The texts come from the helpers in threadTexts. Whether the list is
 * in selection mode is read from the store, but whether this row is ticked comes in as `selected`.
 * Presses only dispatch a toggle, so the parent must pass the new value back for the tick to
 * change.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { elapsedSince } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { type MessageSelection, toggleMessageSelected } from '@/core/store/messageSelection';
import type { Dispatch } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture } from '../base/CachedImage';
import { CountBadge } from '../base/CountBadge';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome, FontAwesome5 } from '../base/icons';
import { Tap } from '../base/Tap';
import { TickIcon } from '../fields/TickRow';

import { MessengerSingleStyles } from './MessengerSingleStyles';
import {
  beginningOf,
  initialsOf,
  type LastMessage,
  responseLine,
  type ThreadName,
  titleOf,
} from './threadTexts';

interface Props {
  /**
   * Without an id the row still calls `onPress`, with undefined, but cannot be selected.
   */
  id?: Id;
  /** An empty address means that there is no picture. */
  avatar?: number | { uri?: string | null };
  name?: ThreadName;
  last_msg?: LastMessage;
  /** Used when the last message has no date of its own. */
  date?: string | Date;
  /**
   * Taken as true when left out; only a false value gives the row its grey background.
   */
  viewed?: boolean;
  group?: boolean;
  selected?: boolean;
  required_response?: boolean;
  has_response?: boolean;
  /** The response line is written from the side of the signed-in user. */
  me?: boolean;
  silenced?: boolean;
  leave_the_group?: boolean;
  num_unread?: number;
  onPress?: (id: Id | undefined) => void;
  /** Opens the list's options for this conversation. */
  ModalOption?: () => void;
}

/** The slice of the thread list; it is there once its feature is. */
interface State {
  /**
   * Optional, so the row also works in a store without this slice.
   */
  messages?: MessageSelection;
}

/** One conversation in a list. */
export function MessengerSingle(props: Props) {
  const { id, name = 'Sin título', viewed = true, selected = false, num_unread = 0 } = props;
  const { onPress, ModalOption, silenced, leave_the_group, group = false, avatar } = props;
  // The initialiser runs once per mount, so the fallback time stays fixed. A `new Date()` in the
  // body would move with each render, and the elapsed time would never grow.
  const [built] = useState(() => new Date());
  // Has to follow `built`, which it uses as a default.
  const { last_msg = '', date = built } = props;
  const dispatch = useDispatch<Dispatch>();
  // Selects just the boolean, so a change to the selected ids alone does not make this component
  // render again through the store.
  const selecting = useSelector(({ messages }: State) => messages?.selecting ?? false);

  const toggle = () => {
    // `!= null` drops null and undefined but lets an id of 0 through.
    if (id != null) dispatch(toggleMessageSelected(id));
  };
  // `ModalOption` is called before the toggle, so the store does not yet hold this row's change
  // when it starts. A second long press on a selected row takes it out again.
  const openOptions = () => {
    ModalOption?.();
    toggle();
  };
  const response = responseLine(props);
  // The date of the last message wins. If that message is plain text or has no date, `date` is
  // used: with '' and "ayer", the value is "ayer".
  const time = (typeof last_msg === 'object' && last_msg.created_date) || date;

  // The tick box and the content are separate Taps side by side, so ticking does not also open the
  // conversation. The time's Text stays in place, empty, when the group was left.
  return (
    <View style={[styles.row, !viewed && { backgroundColor: ThemeColors.grayLight6 }]}>
      {selecting && (
        <Tap
          label={`Seleccionar ${titleOf(name)}`}
          role="checkbox"
          state={{ checked: selected }}
          onPress={toggle}
          style={styles.tick}
        >
          <TickIcon checked={selected} />
        </Tap>
      )}
      <Tap onPress={() => onPress?.(id)} onLongPress={openOptions} style={styles.content}>
        <View style={MessengerSingleStyles.avatar_wrapper}>
          <ThreadPicture avatar={avatar} name={name} group={group} />
        </View>
        <View style={GlobalStyles.container}>
          <Text numberOfLines={1} style={styles.title}>
            {titleOf(name)}
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {beginningOf(last_msg)}
          </Text>
          {Boolean(response) && (
            <Text style={styles.text}>
              <FontAwesome name="flag" size={11} color={ThemeColors.green} /> {response}
            </Text>
          )}
        </View>
        {silenced && (
          <FontAwesome5
            accessibilityRole="image"
            accessibilityLabel="Silenciado"
            name="volume-mute"
            size={14}
            color={ThemeColors.outline}
          />
        )}
        <View style={styles.right}>
          <Text style={styles.time}>{leave_the_group ? '' : elapsedSince(time)}</Text>
          <CountBadge
            count={num_unread}
            size={MessengerSingleStyles.badge_wrapper.height}
            color={ThemeColors.green}
          />
        </View>
      </Tap>
    </View>
  );
}

/**
 * `name` and `group` are required here, as MessengerSingle has already filled in their defaults.
 * An avatar left out becomes `nobodysPicture`, which is not the same as one given without an
 * address.
 */
function ThreadPicture({
  avatar = nobodysPicture,
  name,
  group,
}: Required<Pick<Props, 'name' | 'group'>> & Pick<Props, 'avatar'>) {
  // A number is an image bundled with the app and has no `uri`, so it is tested first.
  if (typeof avatar === 'number' || avatar.uri)
    return (
      <CachedImage source={avatar} instead={nobodysPicture} style={MessengerSingleStyles.avatar} />
    );
  // Uses the same `avatar` style as the image, so rows keep their alignment with or without a
  // picture.
  return (
    <View style={[MessengerSingleStyles.avatar, styles.noPicture]}>
      {group ? (
        <FontAwesome name="users" size={18} color={ThemeColors.white} />
      ) : (
        <Text style={styles.initials}>{initialsOf(name)}</Text>
      )}
    </View>
  );
}

/**
 * The white of `row` is only the base: the grey of an unread row comes later in the style array
 * and overrides it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 10, backgroundColor: ThemeColors.white },
  tick: { ...GlobalStyles.xy_center, width: 44 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingVertical: 8,
  },
  noPicture: { ...GlobalStyles.xy_center, backgroundColor: ThemeColors.grayDark8 },
  initials: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.white },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark8 },
  right: { ...MessengerSingleStyles.section_right, alignItems: 'flex-end', gap: 5 },
  time: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_10,
    color: ThemeColors.grayDark8,
    textAlign: 'right',
  },
});
