import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome5 } from '../base/icons';
import { normalizeSize } from '../base/normalizeSize';
import { Tap } from '../base/Tap';

interface Props {
  title?: string;
  /** The title's size, in points. */
  size?: number;
  date?: string | null;
  /** By how much the user has enlarged the text, in points. */
  extra?: number;
  /** Shows the body alone. */
  onZoom: () => void;
}

/** Shows the text of a detail on a page of its own. */
export const ZoomButton = ({ onPress }: { onPress: () => void }) => (
  <Tap label="Ver solo el texto" onPress={onPress} style={styles.zoom}>
    <FontAwesome5 name="search-plus" size={20} color={ThemeColors.green} />
  </Tap>
);

/** The title and the day of a publication. */
export const DetailHeading = ({ title, size = 14, date, extra = 0, onZoom }: Props) => (
  <View>
    <Text
      accessibilityRole="header"
      style={[styles.title, { fontSize: normalizeSize(size + extra) }]}
    >
      {title}
    </Text>
    <View style={styles.line}>
      <Text style={[styles.date, { fontSize: normalizeSize(12 + extra) }]}>
        {date ? dayjs(date).format('dddd DD [de] MMMM [del] YYYY') : ''}
      </Text>
      <ZoomButton onPress={onZoom} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  date: { ...GlobalStyles.ff_roboto, flex: 1, color: ThemeColors.grayDark7 },
  zoom: { ...GlobalStyles.xy_center, width: 44, height: 44, marginRight: -12 },
});
