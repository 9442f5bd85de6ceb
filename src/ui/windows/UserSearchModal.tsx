import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import type { FoundUser, UserSearch } from '@/core/server/search';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';

import { GlobalStyles } from '../base/GlobalStyles';
import { PagesFoot } from '../base/PagesFoot';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';
import { UserRow } from '../cards/UserRow';
import { NavbarInternal } from '../frame/NavbarInternal';
import { type AskPage, isWhole, usePages } from '../hooks/usePages';

import { PageModal } from './PageModal';
import { NobodyFound, PickerSearch } from './PickerSearch';

/** What the search offers and how the user chooses from it. */
export interface UserPicker extends Pick<
  UserSearch,
  'filter_accept_messages' | 'fromMessages' | 'fromChat'
> {
  title?: string;
  /** One user at a time: each tap replaces the choice. Without it, taps add and remove. */
  multi?: boolean;
  /** With `multi` off, at most ten users. */
  limit_users?: boolean;
  /** Each user's parents can be chosen under him. */
  show_parents?: boolean;
  is_chat?: boolean;
  /** Searches at once, not only when the window opens. */
  autoload?: boolean;
  /** Opens as soon as it is put on the screen. */
  showModalUsers?: boolean;
  onClose?: () => void;
}

interface Records {
  /** The choice holds user records; without it, their ids. */
  object?: true;
  selected?: FoundUser[];
  onChange?: (selected: FoundUser[]) => void;
}

interface Ids {
  object: false;
  selected?: Id[];
  onChange?: (selected: Id[]) => void;
}

export interface UserSearchHandle {
  open: () => void;
  close: () => void;
  clear: () => void;
}

type Props = UserPicker &
  (Records | Ids) & {
    style?: StyleProp<ViewStyle>;
    /** The caller's `selected` is what the taps change and the ticks show. */
    from_selected?: boolean;
    /** The window remembers the choice. */
    select_save?: boolean;
    select_close?: boolean;
    onRef?: Ref<UserSearchHandle>;
    /** What the user taps to open the search; without it the caller opens it by the handle. */
    children?: ReactNode;
  };

const MOST_USERS = 10;
const NO_USERS: never[] = [];

const idOf = (chosen: FoundUser | Id) => (typeof chosen === 'object' ? chosen.id : chosen);

/** Searches the school's users and lets one or several be chosen. */
export function UserSearchModal({
  title = 'Seleccionar usuarios',
  style,
  multi = true,
  limit_users = false,
  object = true,
  selected: given = NO_USERS,
  from_selected = false,
  select_save = true,
  select_close = false,
  autoload = true,
  showModalUsers = false,
  show_parents = false,
  filter_accept_messages = false,
  fromMessages,
  fromChat,
  is_chat = false,
  onChange,
  onClose,
  onRef,
  children,
}: Props) {
  const { postUserSearch } = useActions();
  const [modal_visible, setModalVisible] = useState(showModalUsers);
  const [selected, setSelected] = useState<(FoundUser | Id)[]>(given);
  const asksAtOnce = autoload || showModalUsers;
  const hasAsked = useRef(asksAtOnce);
  const chosen = from_selected ? given : selected;
  const isChosen = ({ id }: FoundUser) => chosen.some((one) => sameId(idOf(one), id));

  const ask: AskPage<FoundUser> = async (search, page, signal) => {
    const question: UserSearch = {
      search,
      filter_accept_messages,
      exclude_me: true,
      fromMessages,
      fromChat,
      fromChatExclude: is_chat || undefined,
    };
    const answer = await postUserSearch(question, page, signal);
    return succeeded(answer, title) ? answer.data : undefined;
  };
  const pages = usePages(ask, { autoload: asksAtOnce });

  const open = () => {
    setModalVisible(true);
    if (!hasAsked.current) void pages.loadFirst();
    hasAsked.current = true;
  };
  const close = () => {
    setModalVisible(false);
    onClose?.();
  };
  // Which of the two lists it holds follows from `object`.
  const report = (list: (FoundUser | Id)[]) => onChange?.(list as never);
  const clear = () => {
    setSelected([]);
    report([]);
  };
  useImperativeHandle(onRef, () => ({ open, close, clear }));

  const changed = (user: FoundUser) => {
    const picked = object ? user : user.id;
    if (multi) return [picked];
    if (isChosen(user)) return chosen.filter((one) => !sameId(idOf(one), user.id));
    if (!limit_users || chosen.length < MOST_USERS) return [...chosen, picked];
    showAlert(
      'Seleccionar Destinatario',
      `El maximo de usuarios que puedes escoger es de ${MOST_USERS}`,
    );
    return chosen;
  };

  const choose = (user: FoundUser) => {
    const list = changed(user);
    report(list);
    if (select_save) setSelected(list);
    if (select_close) close();
  };

  return (
    <>
      {children && (
        <Tap onPress={open} style={style}>
          {children}
          {pages.loading && !modal_visible && <Spinner style={StyleSheet.absoluteFill} />}
        </Tap>
      )}
      <PageModal label={title} visible={modal_visible} onClose={close}>
        <NavbarInternal
          title={title}
          closes
          onPressLeft={close}
          item_right="SIGUIENTE"
          onPressRight={close}
        />
        <PickerSearch
          label="Buscar usuarios"
          search={pages.search}
          onSearch={pages.change}
          count={selected.length}
          onClear={clear}
        />
        <FlatList
          data={pages.items}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={GlobalStyles.px_15}
          renderItem={({ item: user }) => (
            <UserRow
              user={user}
              isChosen={isChosen}
              onPress={choose}
              parents={show_parents ? user.parents : undefined}
            />
          )}
          ListEmptyComponent={isWhole(pages) ? <NobodyFound /> : null}
          ListFooterComponent={<PagesFoot pages={pages} more="Cargar más" />}
        />
      </PageModal>
    </>
  );
}
