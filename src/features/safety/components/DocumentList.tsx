/*
 * Draws a set of documents in a way picked by `layout`: 1 gives three fixed cards, 3 gives rows
 * with a location mark, and any other number gives one card for each document. In all of them a
 * press passes the document's file to `onOpen`.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { IcomoonIcon } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

import type { SgsstDocument, SgsstDocumentOption } from '../requests';

import { SafetyCard } from './SafetyCard';

interface Props {
  /** The set's number, which also says how it is drawn. */
  layout: number;
  /**
   * Read by layout 3 alone, for the description above its rows.
   */
  option?: SgsstDocumentOption;
  documents: SgsstDocument[];
  onOpen: (address: string) => void;
}

/** The one set that always shows three documents, and in this order. */
const PRINCIPLES = [
  { place: 2, icon: 'check-circle' },
  { place: 1, icon: 'flag' },
  { place: 0, icon: 'users' },
] as const;

/** The documents of a set. */
export function DocumentList({ layout, option, documents, onOpen }: Props) {
  // A missing document or file still reaches `onOpen`, with the fallback in place of an address.
  // The rows of layout 3 are disabled without a file; the cards are not.
  const open = (document?: SgsstDocument) => onOpen(document?.file ?? '');
  if (layout === 1)
    return PRINCIPLES.map(({ place, icon }) => (
      <SafetyCard
        key={place}
        icon={icon}
        title={documents[place]?.name ?? ''}
        mark="SGSST"
        onPress={() => open(documents[place])}
      />
    ));
  if (layout === 3)
    return (
      <View style={styles.places}>
        {Boolean(option?.description) && <Text style={styles.text}>{option?.description}</Text>}
        {documents.map((document, index) => (
          <Fragment key={index}>
            <Tap disabled={!document.file} onPress={() => open(document)} style={styles.place}>
              <IcomoonIcon name="location" size={20} color={ThemeColors.green} />
              <Text style={[styles.text, GlobalStyles.container]}>{document.name}</Text>
            </Tap>
            <View style={GlobalStyles.hr_xs} />
          </Fragment>
        ))}
      </View>
    );
  // An empty `documents` draws nothing here, whereas layout 1 keeps its three cards.
  return documents.map((document, index) => (
    <SafetyCard
      key={index}
      icon="paperclip"
      title={document.name ?? ''}
      mark="SGSST"
      onPress={() => open(document)}
    />
  ));
}

const styles = StyleSheet.create({
  places: { paddingHorizontal: 15 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingVertical: 8 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
