/*
 * Opens a page with a card for each person in a chat except the user himself. The participants
 * arrive in pages from the caller, and the foot of the list loads more of them. The user is
 * filtered out here, so the list can be empty although people are still to be read.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { Tap } from '@/ui/base/Tap';
import { isWhole } from '@/ui/hooks/usePages';
import { PageModal } from '@/ui/windows/PageModal';

import { ownId } from '../people';
import type { Members } from '../useMembers';

import { ChatParticipantCard } from './ChatParticipantCard';

interface Props {
  visible: boolean;
  onClose: () => void;
  participants: Members;
}

/** Presents the people of a chat, without the user. */
export function ChatInfoPanel({ visible, onClose, participants }: Props) {
  const me = useSelector(ownId);
  // The number left also decides whether cards name the administrator. In a chat of two, one
  // person remains, 1 > 1 is false, and the card says nothing about it.
  const users = participants.items.filter(({ id }) => !sameId(id, me));
  // The position is part of each key, so an id that occurs on two pages still gives two different
  // keys. The text for an empty chat waits until the list is whole: a first page with nobody but
  // the user would otherwise claim that there is no one.
  return (
    <PageModal label="Participantes" visible={visible} onClose={onClose}>
      <View style={styles.page}>
        <Tap onPress={onClose} style={styles.close}>
          <Text style={styles.text}>Volver </Text>
          <FontAwesome name="times-circle" size={20} color={ThemeColors.grayDark2} />
        </Tap>
        <FlatList
          data={users}
          keyExtractor={({ id }, position) => `${position} ${id}`}
          bounces={false}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <ChatParticipantCard participant={item} isOneOfMany={users.length > 1} />
          )}
          ListEmptyComponent={
            isWhole(participants) ? (
              <Text style={[styles.text, GlobalStyles.text_center]}>
                No hay usuarios en este chat
              </Text>
            ) : null
          }
          ListFooterComponent={<PagesFoot pages={participants} more="Cargar más" />}
        />
      </View>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ThemeColors.grayLight3 },
  close: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    minHeight: 44,
    paddingHorizontal: 15,
  },
  list: { gap: 15, paddingHorizontal: 15, paddingBottom: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
