/*
 * Lists the user's threads page by page and opens, selects, searches or deletes them. Pages are
 * asked for through `ask`, while `held` gives the list the threads in the store. Signals, changes
 * of the board and the opening of the module all meet in `renew`, which refreshes at once or
 * remembers to do so after the running load. Searching filters the threads already loaded and asks
 * for no others. A press opens a thread, or toggles it while selecting.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';

import { goHome, navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { toggleMessageSelected } from '@/core/store/messageSelection';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useModuleOpened } from '@/ui/hooks/useModuleOpened';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { ThreadRow } from '../components/ThreadRow';
import * as MessengerRequests from '../requests';
import type { StateWithMessages } from '../slice';
import type { MessengerThread } from '../types';
import { useRealtime } from '../useRealtime';
import { threadHas, useThreadSearch } from '../useThreadSearch';
import { useThreadSelection } from '../useThreadSelection';

const { MESSAGES, MESSAGES_CHAT, MESSAGES_CREATE } = RouteNames;

/**
 * `useActions` binds one set of actions, so the toggle from the core is put beside the requests of
 * this feature.
 */
const MessengerActions = { ...MessengerRequests, toggleMessageSelected };

/** The user's message threads. */
export function MessagesListScreen() {
  const { name_plural, name_singular } = useModuleNames(MESSAGES);
  const held = useSelector(({ messages }: StateWithMessages) => messages);
  const { getMessages, toggleMessageSelected: toggle } = useActions(MessengerActions);
  const loaded = useLoaded();
  // The first argument is not needed, as the page number is enough here. A load that failed gives
  // undefined instead of a page.
  const ask: AskPage<MessengerThread> = async (_, page) => {
    const answer = await getMessages(page);
    return loaded(answer, name_plural) ? answer.data : undefined;
  };
  const pages = usePages(ask, { autoload: true, held });
  // A change can come too late for the page that is loading.
  const missed = useRef(false);
  // While a page is loading only the fact of a change is kept, not its record, so the later
  // refresh is a full one. Otherwise the given record is passed on, or none for a full refresh.
  const renew = (record?: Id) => {
    if (pages.loading) missed.current = true;
    else void pages.refresh(record);
  };
  useRealtime('last_message', renew);
  useBoardChanged(MESSAGES, renew);
  // Not every school has a signal of new messages.
  useModuleOpened(MESSAGES, renew);
  // An effect event sees the latest `pages` without being a dependency, so the effect below runs
  // when `loading` changes and not on each new `pages`. After a failed load the remembered change
  // is dropped without a refresh, which keeps failures from setting off further requests by
  // themselves.
  const catchUp = useEffectEvent(() => {
    if (missed.current && !pages.failed) void pages.refresh();
    missed.current = false;
  });
  useEffect(() => {
    if (!pages.loading) catchUp();
  }, [pages.loading]);

  const viewMenu = useMenuViewed({ route: MESSAGES, receiver: 'message' });
  // `void` discards the result, because an effect may return only a cleanup function or nothing.
  useEffect(() => void viewMenu(), [viewMenu]);

  const search = useThreadSearch();
  const selection = useThreadSelection(name_plural);
  const { selecting, selected } = selection;
  // The back key first ends a selection; only without one does it leave for home.
  useHardwareBack(selecting ? selection.end : goHome);

  // The rows are memoized, and a handler with a new identity on each render would draw them all
  // again. `useStable` is used for this and for the long press.
  const press = useStable((thread: MessengerThread) => {
    if (selecting) toggle(thread.id);
    else navigateTo(MESSAGES_CHAT, { message: thread });
  });
  const pressLong = useStable(selection.begin);

  return (
    <ModuleFrame
      title={name_plural}
      search={search}
      hidesHeader={search.enabled}
      selection={
        selecting && {
          title: `Seleccionar ${name_plural}`,
          onPressLeft: selection.end,
          onPressRight: selection.deleteSelected,
          loading: selection.deleting,
        }
      }
      tab={{ route: MESSAGES }}
    >
      <BoardList
        pages={pages}
        items={
          search.enabled ? pages.items.filter((one) => threadHas(one, search.value)) : pages.items
        }
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ThreadRow
            thread={item}
            selected={selected.includes(item.id)}
            onPress={press}
            onLongPress={pressLong}
          />
        )}
      />
      {!selecting && !search.enabled && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          onPress={() => navigateTo(MESSAGES_CREATE)}
        />
      )}
    </ModuleFrame>
  );
}
