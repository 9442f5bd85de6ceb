/*
 * Draws a searchable, paged list of members with a tick on each row and one action button beside
 * the heading. The page owns neither members nor ticks: isTicked is asked as a row is drawn, and
 * onTick and onAction report presses to the parent. The members prop is split into its items,
 * which feed the list, and the remaining paging state, which the search bar, the empty text and
 * the foot share.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { fullName, initials } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { PickRow } from '@/ui/cards/PickRow';
import { PagesSearch } from '@/ui/frame/SearchBar';
import { useOpenForm } from '@/ui/hooks/useOpenForm';
import { isWhole } from '@/ui/hooks/usePages';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';

import type { ChatParticipant } from '../requests';
import type { Members } from '../useMembers';

interface Props {
  /**
   * An empty list alone does not show the "no users" text; isWhole must also hold for the paging
   * state.
   */
  members: Members;
  heading: string;
  /** What is done with the ticked members. */
  action: string;
  onAction: () => void;
  /**
   * While true, the button shows a spinner, and both it and the rows are disabled, so that the
   * ticks stay as they were when the action began.
   */
  busy: boolean;
  /** Somebody is ticked, or no longer, and that is not saved yet. */
  isBegun: boolean;
  /**
   * Runs during drawing, so it must be quick and change nothing. A new tick shows although items
   * is the same array, because renderItem is a new function on each render; memoizing it would
   * need the ticks among its dependencies.
   */
  isTicked: (member: ChatParticipant) => boolean;
  onTick: (member: ChatParticipant) => void;
  /** Stands above the members. */
  first?: ReactNode;
}

/** The members of a group, for its creator to choose from. */
export const MembersPage = ({
  members: { items, ...pages },
  heading,
  action,
  onAction,
  busy,
  isBegun,
  isTicked,
  onTick,
  first,
}: Props) => {
  // This hook and the useWayBack() call inside the JSX must run on every render, so neither may
  // move behind a condition.
  useOpenForm(isBegun);
  return (
    <DetailPage title="Grupo" onBack={useWayBack()}>
      <View style={styles.top}>
        <View style={styles.line}>
          <Text accessibilityRole="header" style={styles.heading}>
            {heading}
          </Text>
          <Tap
            label={action}
            state={{ busy }}
            disabled={busy}
            onPress={onAction}
            style={styles.action}
          >
            {busy ? <Spinner /> : <Text style={styles.link}>{action}</Text>}
          </Tap>
        </View>
        <PagesSearch label="Buscar miembros" pages={pages} />
      </View>
      <FlatList
        data={items}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListHeaderComponent={<>{first}</>}
        renderItem={({ item }) => (
          <View style={GlobalStyles.hr_xs}>
            <PickRow
              name={fullName(item)}
              detail={item.email}
              picture={item.profile?.avatar}
              instead={initials(item)}
              checked={isTicked(item)}
              disabled={busy}
              onPress={() => onTick(item)}
            />
          </View>
        )}
        ListEmptyComponent={
          isWhole(pages) ? <Text style={styles.empty}>No Usuarios en este grupo</Text> : null
        }
        ListFooterComponent={<PagesFoot pages={pages} more="Cargar más" />}
      />
    </DetailPage>
  );
};

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14 };

const styles = StyleSheet.create({
  top: { paddingHorizontal: 15, paddingBottom: 10 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  heading: { ...text, ...GlobalStyles.fw_bold, flexShrink: 1, color: ThemeColors.grayDark2 },
  action: { ...GlobalStyles.xy_center, minWidth: 80, minHeight: 50 },
  link: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  list: { paddingHorizontal: 15, paddingBottom: 20 },
  empty: { ...text, ...GlobalStyles.text_center, marginVertical: 30, color: ThemeColors.grayDark7 },
});
