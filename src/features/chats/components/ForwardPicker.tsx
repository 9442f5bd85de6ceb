/*
 * Lets the user tick recipients in two lists, users and groups, and sends a message to them. One
 * text searches both, but each has its own pages and its own limit. The choice is kept by id and
 * apart from the results, so it outlasts a new search. After sending, the choice becomes whatever
 * forward returns: those it did not reach.
 */
import { type ComponentProps, useState } from 'react';
import { SectionList, StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { fullName, initials } from '@/core/person';
import type { Id } from '@/core/server/http';
import type { FoundUser } from '@/core/server/search';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { PickRow } from '@/ui/cards/PickRow';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useBusy } from '@/ui/hooks/useBusy';
import { type Pages, SEARCH_PAUSE, usePages } from '@/ui/hooks/usePages';
import { PageModal } from '@/ui/windows/PageModal';
import { NobodyFound, PickerSearch } from '@/ui/windows/PickerSearch';

import { partnerIn } from '../conversation';
import { chatName, ownId } from '../people';
import * as ChatsActions from '../requests';
import type { ChatGroup } from '../types';

const TITLE = 'Destinatarios';
/** Of each kind. */
const MOST = 10;

/** Who shall receive a message, by id. */
export interface Recipients {
  users: Id[];
  groups: Id[];
}

/**
 * The kind of a section is also the key under which its choices are kept.
 */
type Kind = keyof Recipients;

/**
 * What a row shows. The tick, the lock and the tap are left out, because the picker adds them when
 * it draws.
 */
interface Row extends Omit<ComponentProps<typeof PickRow>, 'checked' | 'disabled' | 'onPress'> {
  id: Id;
}

interface Section {
  kind: Kind;
  title: string;
  pages: Pages;
  data: Row[];
}

interface Props {
  /** Sends the message and tells whom it has not reached: they stay ticked, for another try. */
  forward: (to: Recipients) => Promise<Recipients>;
  onClose: () => void;
}

/** Lets users and groups be chosen who shall receive a message. */
export function ForwardPicker({ forward, onClose }: Props) {
  const me = useSelector(ownId);
  const { users, groups } = useSearches();
  const [chosen, setChosen] = useState<Recipients>({ users: [], groups: [] });
  const count = chosen.users.length + chosen.groups.length;

  // Taking the id out first shows whether it was there. With 3 and 5 chosen, tapping 5 leaves [3],
  // which is shorter, so 5 is unticked; tapping 8 leaves both, so 8 is added.
  const toggle = (kind: Kind, id: Id) => {
    const others = chosen[kind].filter((one) => !sameId(one, id));
    const wasChosen = others.length < chosen[kind].length;
    // The limit stops additions only: with ten chosen, an eleventh brings the alert, while a
    // ticked one can still be removed.
    if (!wasChosen && others.length >= MOST)
      showAlert(TITLE, `Solo puedes Escoger un maximo de ${MOST} usuarios`);
    else setChosen({ ...chosen, [kind]: wasChosen ? others : [...others, id] });
  };

  // When everybody was reached, the lists come back empty and all ticks go. If forward rejects,
  // setChosen is not called and the choice stays as it was.
  const [sending, send] = useBusy(async () => setChosen(await forward(chosen)));
  const goOn = () =>
    count > 0
      ? void send()
      : showAlert(TITLE, 'Para continuar debes seleccionar al menos un usuario.');

  // Both searches must get the same text, as the search bar shows only that of the users.
  const search = (text: string) => {
    users.change(text);
    groups.change(text);
  };

  // The groups' results can include single chats; one in which partnerIn finds nobody is left out.
  const sections: Section[] = [
    { kind: 'users', title: 'Usuarios:', pages: users, data: users.items.map(userRow) },
    {
      kind: 'groups',
      title: 'Grupos:',
      pages: groups,
      data: groups.items
        .filter((chat) => !chat.is_single_chat || partnerIn(chat, me))
        .map((chat) => groupRow(chat, me)),
    },
  ];

  return (
    <PageModal visible label={TITLE} onClose={onClose}>
      <NavbarInternal
        closes
        title={TITLE}
        onPressLeft={onClose}
        item_right="REENVIAR"
        onPressRight={goOn}
        loading={sending}
      />
      <PickerSearch
        label="Buscar destinatarios"
        search={users.search}
        onSearch={search}
        count={count}
        onClear={() => setChosen({ ...chosen, users: [] })}
      />
      <SectionList
        sections={sections}
        // A list that has moved meanwhile can hold somebody twice.
        keyExtractor={({ id }, position) => `${position} ${id}`}
        bounces={false}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        renderSectionHeader={({ section }) => (
          <Text accessibilityRole="header" style={styles.heading}>
            {section.title}
          </Text>
        )}
        renderItem={({ item: { id, ...row }, section: { kind } }) => (
          <PickRow
            {...row}
            checked={chosen[kind].some((one) => sameId(one, id))}
            disabled={sending}
            onPress={() => toggle(kind, id)}
          />
        )}
        renderSectionFooter={({ section: { pages, data } }) => (
          <>
            {data.length === 0 && !pages.loading && !pages.failed && <NobodyFound />}
            <PagesFoot pages={pages} more="Cargar más" />
          </>
        )}
      />
    </PageModal>
  );
}

/** The school's users and the user's groups, which one text searches together. */
function useSearches() {
  const { postUserSearch, searchGroups } = useActions(ChatsActions);
  // Shared by both lists, so they load by themselves and wait equally long.
  const paging = { wait: SEARCH_PAUSE, autoload: true };
  return {
    users: usePages<FoundUser>(async (search, page, signal) => {
      const question = {
        search,
        filter_accept_messages: true,
        exclude_me: true,
        fromChatExclude: true,
      } as const;
      const answer = await postUserSearch(question, page, signal);
      // An answer that did not succeed gives undefined in place of a page.
      return succeeded(answer, TITLE) ? answer.data : undefined;
    }, paging),
    groups: usePages<ChatGroup>(async (...question) => {
      // The arguments pass through unchanged, so searchGroups must take them in the order text,
      // page, signal.
      const answer = await searchGroups(...question);
      return succeeded(answer, TITLE) ? answer.data : undefined;
    }, paging),
  };
}

/**
 * Initials go along for a user who has no avatar.
 */
const userRow = (user: FoundUser): Row => ({
  id: user.id,
  name: fullName(user),
  detail: user.email,
  picture: user.profile?.avatar,
  instead: initials(user),
});

/**
 * Groups get no picture here, only the icon. The user's id is needed for the name, which chatName
 * works out from the chat and who is looking.
 */
const groupRow = (chat: ChatGroup, me?: Id): Row => ({
  id: chat.id,
  name: chatName(chat, me),
  detail: chat.email,
  instead: <FontAwesome name="users" size={16} color={ThemeColors.white} />,
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: 15, paddingBottom: 15 },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_13,
    ...GlobalStyles.fw_bold,
    marginTop: 10,
    color: ThemeColors.grayDark2,
  },
});
