/*
 * Lists the user's statuses page by page, one sentence for each, under a title that scrolls in as
 * the list's banner. `usePages` calls `ask` for a page and holds what has been gathered;
 * `BoardList` draws those items and gets the same `pages`.
 */
import { View } from 'react-native';

import { dateText } from '@/core/dates';
import { navigateToBack } from '@/core/navigation';
import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { BoardList } from '@/ui/board/BoardList';
import { MemberRow } from '@/ui/cards/MemberRow';
import { InnerPage } from '@/ui/frame/InnerPage';
import { type AskPage, usePages } from '@/ui/hooks/usePages';

import { StatusTitle } from '../components/StatusCard';
import * as StatusActions from '../requests';
import type { ProfileStatus } from '../requests';
import { shownText } from '../statusText';

/**
 * The date leads the sentence if there is one; without it the line begins at 'Actualizaste', as
 * formatting a missing date would give a wrong one.
 */
const lineOf = ({ state, state_date }: ProfileStatus) =>
  (state_date ? `${dateText(state_date, 'DD MMMM, YYYY')}-  ` : '') +
  `Actualizaste el estado de tu perfil: "${shownText(state)}"`;

/** Everything that the user has ever told the others. */
export function MyStatusesScreen() {
  const { getOwnStatuses } = useActions(StatusActions);
  // The first argument is not needed here. The signal is passed on so that a request can be called
  // off.
  const ask: AskPage<ProfileStatus> = async (_, page, signal) =>
    (await getOwnStatuses(page, signal)).data;
  const pages = usePages(ask, { autoload: true });
  return (
    <InnerPage onPressLeftExpande title="Volver" onPressLeft={navigateToBack}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        banner={
          <View style={GlobalStyles.px_15}>
            <StatusTitle>Mis Estados</StatusTitle>
          </View>
        }
        empty={null}
        renderItem={({ item }) => <MemberRow member={item.user}>{lineOf(item)}</MemberRow>}
        more="Ver más"
      />
    </InnerPage>
  );
}
