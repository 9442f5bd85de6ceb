import type { Id } from '../server/http';

import { ActionTypes } from './actionTypes';
import { toggled } from './selector';

/** The conversations ticked in a list; message threads and chats both keep such a choice. */
export interface MessageSelection {
  selecting: boolean;
  selected: Id[];
}

export const noMessageSelection: MessageSelection = { selecting: false, selected: [] };

/** For the slices of both lists. */
export const messageSelectionHandlers = {
  [ActionTypes.MESSAGES_SELECTING]: <State extends MessageSelection>(
    state: State,
    { selecting }: { selecting: boolean },
  ): State => ({ ...state, selecting, selected: [] }),
  [ActionTypes.MESSAGES_SELECTED]: <State extends MessageSelection>(
    state: State,
    { message_id }: { message_id: Id },
  ): State => ({ ...state, selected: toggled(state.selected, message_id) }),
};

export const toggleMessageSelected = (message_id: Id) => ({
  type: ActionTypes.MESSAGES_SELECTED,
  message_id,
});

/** Opens and closes the search bar that both lists have in common. */
export const enabledSearchMessage = (enabled: boolean) => ({
  type: ActionTypes.MESSAGES_ENABLED_SEARCH,
  enabled,
});
