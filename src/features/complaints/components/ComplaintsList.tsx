/*
 * Sorts the loaded complaints by date and draws them as cards in a paged list. Pressing a card
 * selects the complaint in the store and then opens the detail.
 */
import { dayjs, newestFirst } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';

import type { Complaint } from '../requests';
import type { useComplaints } from '../useComplaints';

import { ComplaintCard } from './ComplaintCard';

/**
 * `newestFirst` is given a `created_date`, while a complaint carries its date as `created_on`.
 */
const dated = ({ created_on }: Complaint) => ({ created_date: created_on });

/** The user's own complaints, the newest first. */
export function ComplaintsList({ pages }: { pages: ReturnType<typeof useComplaints> }) {
  const { complaintsSelected } = useActions();
  const open = (id: Id) => {
    // Comes before the navigation because the detail screen reads the selected id from the store,
    // not from a route parameter.
    complaintsSelected(id);
    navigateTo(RouteNames.COMPLAINTS_DETAIL);
  };
  // `sort` works in place, so a copy is sorted and the hook's own array keeps its order.
  return (
    <BoardList
      pages={pages}
      items={[...pages.items].sort((one, other) => newestFirst(dated(one), dated(other)))}
      keyOf={({ id }) => String(id)}
      renderItem={({ item: { id, title, created_on, status_choices } }) => (
        <ComplaintCard
          id={id}
          name={title}
          date={created_on ? dayjs(created_on).format('MMMM D YYYY, h:mm A') : ''}
          state={status_choices?.name}
          onPress={open}
        />
      )}
    />
  );
}
