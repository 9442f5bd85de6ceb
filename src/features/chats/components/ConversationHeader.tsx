/*
 * Loads the chat's participants and shares them between the panel behind the title and the menu,
 * which can have them refreshed. While a menu action or one on a message is under way, the bar
 * shows that it is loading.
 */
import { useState } from 'react';

import { useActions } from '@/core/store/actions';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { usePages } from '@/ui/hooks/usePages';
import { MenuTools } from '@/ui/menu/MenuTools';

import * as ChatsActions from '../requests';
import type { ChatGroup } from '../types';
import { useConversationMenu } from '../useConversationMenu';

import { ChatInfoPanel } from './ChatInfoPanel';

interface Props {
  chat: ChatGroup;
  title?: string;
  /** Something that the user did with a message is under way. */
  waits: boolean;
  /**
   * This and onHighlighted pass untouched to useConversationMenu; the filter itself belongs to the
   * parent.
   */
  onlyHighlighted: boolean;
  onHighlighted: (only: boolean) => void;
  onBack: () => void;
}

/** The head of a conversation: its title shows who takes part, its menu what can be done with it. */
export function ConversationHeader({ chat, title, waits, onBack, ...highlights }: Props) {
  const [showsPeople, setShowsPeople] = useState(false);
  const { getParticipants } = useActions(ChatsActions);
  const participants = usePages(async (_, page) => (await getParticipants(chat.id, page)).data, {
    autoload: true,
  });
  const { options, busy } = useConversationMenu(chat, {
    ...highlights,
    // The promise is dropped on purpose, as the menu expects no result.
    refresh: () => void participants.refresh(),
    leave: onBack,
  });
  // The panel opens without waiting for the request. The first page is asked for at each opening,
  // although autoload has asked before, so the people shown are current.
  const showPeople = () => {
    setShowsPeople(true);
    void participants.loadFirst();
  };
  return (
    <>
      <NavbarInternal
        title={title}
        onPressTitle={showPeople}
        onPressLeft={onBack}
        loading={busy || waits}
        item_right={<MenuTools items={options} />}
        custom_right={!busy && !waits}
      />
      <ChatInfoPanel
        visible={showsPeople}
        participants={participants}
        onClose={() => setShowsPeople(false)}
      />
    </>
  );
}
