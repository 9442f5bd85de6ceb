/*
 * Opens a modal page that lists the people who have read one message. The paging hook fetches
 * through getReaders and gathers the items; each is reduced to its person and drawn as a card, and
 * the foot of the list gets the same paging object.
 */
import { FlatList, StyleSheet, Text } from 'react-native';

import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { Card } from '@/ui/cards/Card';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { usePages } from '@/ui/hooks/usePages';
import { PageModal } from '@/ui/windows/PageModal';

import * as ChatsActions from '../requests';
import type { ChatPerson } from '../types';

const TITLE = 'Mensajes vistos por';

interface Props {
  /** The message's id. */
  message: Id;
  onClose: () => void;
}

/** Shows who has read a message. */
export function MessageReaders({ message, onClose }: Props) {
  const { getReaders } = useActions(ChatsActions);
  // The loader passes over its first argument, as message and page are all that the request takes,
  // and unwraps the answer to its data.
  const pages = usePages(async (_, page) => (await getReaders(message, page)).data, {
    autoload: true,
  });
  // An item without an interactor becomes an empty array, which flatMap drops: three items, one of
  // them without, give two readers. The list key joins position and id, so that a person who comes
  // twice does not yield equal keys.
  const readers = pages.items.flatMap(({ interactor }) => interactor ?? []);
  return (
    <PageModal visible label={TITLE} onClose={onClose}>
      <NavbarInternal title={TITLE} onPressLeft={onClose} />
      <FlatList
        data={readers}
        keyExtractor={({ id }, position) => `${position} ${id}`}
        renderItem={({ item }) => <Reader person={item} />}
        contentContainerStyle={styles.list}
        ListFooterComponent={<PagesFoot pages={pages} more="Cargar más" />}
      />
    </PageModal>
  );
}

const Reader = ({ person }: { person: ChatPerson }) => {
  // Profile and avatar may both be missing; nobodysPicture is handed to the image as the
  // substitute.
  const avatar = person.profile?.avatar;
  return (
    <Card styles={styles.reader}>
      <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.picture} />
      <Text style={styles.name}>{fullName(person)}</Text>
    </Card>
  );
};

/**
 * flexGrow stretches the content, and with it the grey background, over the whole list even when
 * there are few readers.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: 15, paddingTop: 5, backgroundColor: ThemeColors.grayLight4 },
  reader: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 10 },
  picture: { width: 60, height: 60, borderRadius: 30 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
});
