import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';

interface Props {
  title?: string;
  /** The page is a window or a form: a cross closes it in place of the arrow that leads back. */
  closes?: boolean;
  item_left?: ReactNode;
  /** What a screen reader says of the left item. */
  leftLabel?: string;
  onPressLeft?: () => void;
  /** What the user can do with the page; a text is drawn as a link. */
  item_right?: ReactNode;
  rightLabel?: string;
  onPressRight?: () => void;
  /** The right item brings its own controls. */
  custom_right?: boolean;
  /** A spinner takes the place of the right item. */
  loading?: boolean;
  center_title?: boolean;
  /** Opens what there is to know about the title. */
  onPressTitle?: () => void;
  /** The whole bar leads back, and its title says where. */
  onPressLeftExpande?: boolean;
  style?: StyleProp<ViewStyle>;
  bg?: string;
}

const backArrow = <FontAwesome name="angle-left" size={35} color={ThemeColors.grayLight7} />;
const cross = <FontAwesome name="close" size={20} color={ThemeColors.grayDark7} />;

/** The header bar of the inner pages: details, forms and full-screen windows. */
export function NavbarInternal({
  title = '',
  closes = false,
  item_left = closes ? cross : backArrow,
  leftLabel = closes ? GLOBAL_STRS.CLOSE : 'Volver',
  onPressLeft,
  item_right,
  rightLabel,
  onPressRight,
  custom_right = false,
  loading = false,
  center_title = false,
  onPressTitle,
  onPressLeftExpande = false,
  style,
  bg = ThemeColors.white,
}: Props) {
  const bar = [styles.bar, style, { backgroundColor: bg }];
  const heading = (
    <Text
      numberOfLines={2}
      accessibilityRole="header"
      style={[styles.title, center_title && GlobalStyles.text_center]}
    >
      {title}
    </Text>
  );

  if (onPressLeftExpande)
    return (
      <View style={bar}>
        <Tap label={title || leftLabel} onPress={onPressLeft} style={styles.expanded}>
          {item_left}
          {heading}
        </Tap>
      </View>
    );

  return (
    <View style={bar}>
      <Tap label={leftLabel} onPress={onPressLeft} style={GlobalStyles.navbar_section_left}>
        {item_left}
      </Tap>
      {onPressTitle ? (
        <Tap label={`${title}: información`} onPress={onPressTitle} style={styles.information}>
          {heading}
          <FontAwesome name="info-circle" size={18} color={ThemeColors.grayDark7} />
        </Tap>
      ) : (
        <View style={styles.center}>{heading}</View>
      )}
      {center_title && !item_right && !loading && (
        <View style={GlobalStyles.navbar_section_right} />
      )}
      {custom_right && item_right}
      {!custom_right && loading && <Spinner style={styles.right} />}
      {!custom_right && !loading && Boolean(item_right) && (
        <Tap label={rightLabel} onPress={onPressRight} style={styles.right}>
          {typeof item_right === 'string' ? (
            <Text style={styles.link}>{item_right}</Text>
          ) : (
            item_right
          )}
        </Tap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...GlobalStyles.navbar_wrapper, ...GlobalStyles.shadow_bottom, zIndex: 1 },
  expanded: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, gap: 10 },
  center: { flex: 1, justifyContent: 'center', paddingHorizontal: 10 },
  information: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
  },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_15,
    ...GlobalStyles.fw_bold,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
  link: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
  right: { ...GlobalStyles.xy_center, minWidth: 50, paddingHorizontal: 10 },
});
