/*
 * A modal that lists everybody invited to an event, each with a mark for attending or not. The
 * guests come from the store, while the host comes from the event and is drawn apart, as
 * attending.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';

import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { PageModal } from '@/ui/windows/PageModal';

import type { EventGuest } from '../requests';
import type { OpenEvent, StateWithEvents } from '../slice';

import { GuestRow } from './GuestRow';

interface Props {
  event: OpenEvent;
  visible: boolean;
  onClose: () => void;
}

/** Who was invited, and who will attend: first the host and the user, then those who will. */
export function InvitedWindow({ event: { created_by_info }, visible, onClose }: Props) {
  const guests = useSelector(({ events_guest }: StateWithEvents) => events_guest.data);
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  // Lower places come first. If the user is 4, the guests 5 (no), 4 (no) and 6 (yes) get 2, 0 and
  // 1, so the order is 4, 6, 5. The list is copied before sorting, because sort works in place and
  // the array belongs to the store.
  const place = ({ user, status }: EventGuest) => (sameId(user?.id, ownId) ? 0 : status ? 1 : 2);
  // The host is not read from `guests`, so he adds one.
  const title = `Invitados: ${guests.length + (created_by_info ? 1 : 0)}`;
  return (
    <PageModal label={title} visible={visible} onClose={onClose}>
      <NavbarInternal title={title} closes onPressLeft={onClose} />
      <ScrollView contentContainerStyle={GlobalStyles.px_15}>
        {created_by_info && <GuestRow user={created_by_info} attends />}
        {[...guests]
          .sort((one, other) => place(one) - place(other))
          .map(({ user, status }, index) => (
            <GuestRow key={user?.id ?? `deleted ${index}`} user={user} attends={Boolean(status)} />
          ))}
      </ScrollView>
    </PageModal>
  );
}
