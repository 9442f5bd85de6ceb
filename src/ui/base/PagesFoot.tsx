import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import type { ListedPages } from '../hooks/usePages';

import { ConnectionErrorView } from './ConnectionErrorView';
import { GlobalStyles } from './GlobalStyles';
import { Tap } from './Tap';

interface MoreButtonProps {
  label: string;
  onPress: () => void;
}

/** The way to the rest of a list, under its last item. */
export const MoreButton = ({ label, onPress }: MoreButtonProps) => (
  <Tap onPress={onPress} style={styles.more}>
    <Text style={styles.text}>{label}</Text>
  </Tap>
);

/** What stands under a list of pages: the way to the next one, the wait for it, or its failure. */
export const PagesFoot = ({ pages, more }: { pages: ListedPages; more: string }) => (
  <View>
    <ConnectionErrorView loading={pages.loading} show={pages.failed} action={pages.retry} />
    {pages.hasMore && !pages.loading && !pages.failed && (
      <MoreButton label={more} onPress={pages.loadMore} />
    )}
  </View>
);

const styles = StyleSheet.create({
  more: { ...GlobalStyles.xy_center, minHeight: 44 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
});
