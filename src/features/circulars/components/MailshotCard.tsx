/*
 * Draws a circular as a row that can be ticked, with controls to share and to bookmark it. The
 * card keeps no state of its own: the look follows `item`, and a tap on the bookmark only sends
 * the request. Being memoized, it skips a render of its parent as long as every prop is the same
 * by reference.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { succeeded } from '@/core/alerts';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BookmarkButton } from '@/ui/cards/MarkButtons';
import { TickableRow, type TickableRowOptions } from '@/ui/cards/TickableRow';

import * as MailshotsActions from '../requests';
import type { Mailshot } from '../requests';

import { ShareMailshot } from './ShareMailshot';

interface Props extends TickableRowOptions {
  item: Mailshot;
  names: ModuleDisplayName;
}

/** A circular in a list; one that the user has not opened stands out. */
export const MailshotCard = memo(function MailshotCard({ item, names, ...row }: Props) {
  // A missing `viewed` counts as not opened, so such a circular gets the tinted background and
  // bold title.
  const { id, title = '', viewed, highlighted } = item;
  const { postInteractionSocialMailShot } = useActions(MailshotsActions);
  // `void` drops the result of the check, as nothing here depends on it.
  const highlight = async () =>
    void succeeded(await postInteractionSocialMailShot(id), names.name_plural);
  return (
    <TickableRow
      {...row}
      id={id}
      title={title}
      style={!viewed && styles.unseen}
      controls={
        <>
          <ShareMailshot item={item} names={names} />
          <BookmarkButton highlighted={highlighted} onPress={highlight} />
        </>
      }
    >
      <Text style={[styles.text, !viewed && GlobalStyles.fw_bold]}>{title}</Text>
    </TickableRow>
  );
});

const styles = StyleSheet.create({
  unseen: { backgroundColor: ThemeColors.grayLight6 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
