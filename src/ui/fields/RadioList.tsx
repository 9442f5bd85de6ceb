/*
 * Draws answers as radio buttons, with the choice held by the parent. A press only reports an id,
 * and the mark moves once the parent passes that id back as `chosen`.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props {
  /** What is asked, for a screen reader. */
  label?: string;
  /**
   * The ids are the rows' keys too, so they must differ within a question.
   */
  items: { id: Id; title: string }[];
  chosen?: Id;
  /**
   * Called for a press on the marked answer as well, so the parent must cope with the same id
   * twice.
   */
  onChoose: (id: Id) => void;
}

/** The answers to a question, of which one holds. */
export const RadioList = ({ label, items, chosen, onChoose }: Props) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label}>
    {items.map(({ id, title }) => {
      // One comparison feeds the spoken state, the icon and its colour, so they can't disagree.
      const checked = sameId(id, chosen);
      return (
        <Tap
          key={id}
          role="radio"
          state={{ checked }}
          onPress={() => onChoose(id)}
          style={styles.item}
        >
          <FontAwesome
            name={checked ? 'circle' : 'circle-o'}
            size={20}
            color={checked ? ThemeColors.green : ThemeColors.outline}
          />
          <Text style={styles.title}>{title}</Text>
        </Tap>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    paddingVertical: 8,
    color: ThemeColors.grayDark2,
  },
});
