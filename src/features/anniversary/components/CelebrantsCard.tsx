import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { isWhole } from '@/ui/hooks/usePages';

import type { Kind } from '../kinds';
import type { Celebrants } from '../useCelebrants';

import { CelebrantRow, type RowLook } from './CelebrantRow';
import { Heading } from './Heading';

interface Props extends RowLook {
  kind: Kind;
  title: string;
  people: Celebrants;
  /** Shows the first two until the user wants to see the others. */
  folds?: boolean;
  /** Has its place also when nobody is in it. */
  always?: boolean;
}

const FIRST = 2;

export const ListCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

/** Some of those who celebrate, under a heading. */
export function CelebrantsCard({ kind, title, people, folds, always, ...look }: Props) {
  const [isFolded, setFolded] = useState(folds);
  const { items, failed, hasMore, loadMore } = people;
  const isEmpty = items.length === 0;
  if (isEmpty && !failed && !always) return null;

  const isHiding = isFolded && items.length > FIRST;
  const foot = isHiding
    ? { ...people, hasMore: true, loadMore: () => setFolded(false) }
    : { ...people, hasMore, loadMore };
  return (
    <View>
      <Heading kind={kind} text={title} />
      <ListCard>
        {(isFolded ? items.slice(0, FIRST) : items).map((person, index) => (
          // The server can repeat somebody on the next page.
          <CelebrantRow key={`${person.id} ${index}`} kind={kind} person={person} {...look} />
        ))}
        {isEmpty && isWhole(people) && <NoContent />}
        <PagesFoot pages={foot} more="Ver más" />
      </ListCard>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...GlobalStyles.white_card, paddingVertical: 5 },
});
