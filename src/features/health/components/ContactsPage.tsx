/*
 * Shows the questionnaire's page about contacts: the question, two text fields for each contact
 * and a button for one more. The contacts live in the survey that is passed in, so the page has no
 * state of its own and each change of a text goes straight back into that list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { BodyField } from '@/ui/publishing/BodyField';

import type { Contact } from '../survey';

import type { Survey } from './QuestionsPage';

/** The people with whom the user was in contact. */
export function ContactsPage({ survey }: { survey: Survey }) {
  const { list, contacts, setContacts, addContact } = survey;
  // Gives both fields of a contact their common props. The change works on the newest list, not on
  // the rendered one, so quick changes do not undo each other. With three contacts, typing at
  // index 1 copies that one and keeps the other two.
  const fieldOf = (index: number, part: keyof Contact) => ({
    short: true,
    autoCorrect: false,
    value: contacts[index]?.[part],
    onChangeText: (text: string) =>
      setContacts((now) =>
        now.map((contact, place) => (place === index ? { ...contact, [part]: text } : contact)),
      ),
  });
  return (
    <>
      <ConnectionErrorView loading={list.loading} show={list.failed} action={list.reload} />
      <Text style={styles.question}>
        {list.loading ? 'Cargando, Espere por favor' : (list.questions[0]?.body ?? 'NOT DATA')}
      </Text>
      {contacts.map((_, index) => (
        <View key={index} style={styles.contact}>
          <BodyField caption="Nombre:" {...fieldOf(index, 'name')} />
          <BodyField caption="Parentesco:" {...fieldOf(index, 'relationship')} />
        </View>
      ))}
      <PillButton
        outlined
        label="+ Agregar Personas"
        color={ThemeColors.accent}
        onPress={addContact}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  contact: { ...GlobalStyles.border_bottom, gap: 10, paddingBottom: 16 },
});
