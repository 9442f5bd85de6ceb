/*
 * Lays out a search bar, the candidates and the page numbers over the state in list, which the
 * parent owns. Typing and page turns go back through list.search and list.turnTo. How a candidate
 * looks and what a press on it does is left to renderCandidate.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { SearchBar } from '@/ui/frame/SearchBar';

import type { Candidate } from '../requests';
import type { Candidates } from '../useCandidates';

import { PageNumbers } from './PageNumbers';

interface Props {
  list: Candidates;
  /**
   * Has to set a key on what it returns, as the results are rendered as an array.
   */
  renderCandidate: (candidate: Candidate) => ReactNode;
}

/** The candidates of a vote, with the search for their names. */
export function CandidateList({ list, renderCandidate }: Props) {
  const { candidates, loading, failed } = list;
  // An empty list counts as no content only when it is neither loading nor failed; otherwise that
  // message would appear before the first answer or beside the error.
  return (
    <View style={styles.list}>
      <View>
        <Text aria-hidden style={styles.caption}>
          Buscar:
        </Text>
        <SearchBar
          label="Buscar:"
          placeholder="Nombre candidato"
          value={list.typed}
          onChangeText={list.search}
        />
      </View>
      <ConnectionErrorView loading={loading} show={failed} action={list.reload} />
      {candidates.map(renderCandidate)}
      {candidates.length === 0 && !loading && !failed && <NoContent />}
      <PageNumbers page={list.page} last={list.number_pages} turnTo={list.turnTo} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  caption: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    marginBottom: 6,
    color: ThemeColors.grayDark2,
  },
});
