/*
 * Builds the shared style table once, when the module loads. Small helpers turn a theme colour or
 * a list of sizes into entries, and the constants above the table hold the groups of properties
 * that several entries have in common. Entries spread such a group first when they need to change
 * a part of it, since the later property wins. Font sizes in the table pass through normalizeSize,
 * while widths, heights and margins are used as written.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { normalizeSize } from './normalizeSize';

/**
 * Joins both kinds of style so that one helper can serve boxes and texts. The price is that the
 * type no longer tells them apart: a font size on a plain view passes the type check.
 */
type Style = ViewStyle & TextStyle;
/**
 * Spells out the keys that a family makes: Family<'ml', 5 | 10> has exactly ml_5 and ml_10.
 * Object.fromEntries knows its keys only as strings, so family casts its result to this type. The
 * cast is not checked, so the key template in family and the one here must change together.
 */
type Family<Prefix extends string, Size extends number> = Record<`${Prefix}_${Size}`, Style>;

/** One style for each size: `family('ml', [5, 10], ...)` makes `ml_5` and `ml_10`. */
const family = <Prefix extends string, Size extends number>(
  prefix: Prefix,
  sizes: readonly Size[],
  style: (size: number) => Style,
) =>
  Object.fromEntries(sizes.map((size) => [`${prefix}_${size}`, style(size)])) as Family<
    Prefix,
    Size
  >;

/**
 * Accepts only names that the theme has, so a colour renamed there shows up here as a type error
 * and not as a missing colour on a screen.
 */
const color = (name: keyof typeof ThemeColors): Style => ({ color: ThemeColors[name] });
const bg = (name: keyof typeof ThemeColors): Style => ({ backgroundColor: ThemeColors[name] });
/**
 * Sets no width, which lets it recolour an outline that is already there: [outlined, bcolor_green]
 * keeps the width of 1 and the corners of outlined and turns the line green.
 */
const border = (name: keyof typeof ThemeColors): Style => ({ borderColor: ThemeColors[name] });

/**
 * Shared by the rules, list rows and line-style inputs, so one change recolours them together. The
 * entries bcolor_gray and bg_gLight7 name the theme colour themselves and would not follow.
 */
const line = ThemeColors.grayLight7;
/**
 * Centres on both axes, so the result is the same whether the box lays out its children in a row
 * or a column.
 */
const centered: Style = { justifyContent: 'center', alignItems: 'center' };

/**
 * Has no width: a label 60 wide makes a button of 80 with the padding on both sides.
 */
const smallButton: Style = { height: 25, paddingHorizontal: 10, ...centered };
/**
 * The radius is half of the side, which makes the square a circle, so the three numbers belong
 * together. The height also matches the 60 that container_with_btn_float leaves free at the foot.
 * The variant for menu layout "3" spreads this first and then replaces bottom, so the button spans
 * 60 to 120 above the lower edge.
 */
const floatingButton: Style = {
  position: 'absolute',
  bottom: 0,
  right: 0,
  width: 60,
  height: 60,
  borderRadius: 30,
};
/**
 * These properties describe the shadow for iOS. Android draws its shadow from elevation, which is
 * left out here; raisedCard and white_card add it, whereas shadow_bottom is this object alone.
 */
const cardShadow: Style = {
  shadowColor: ThemeColors.black,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.3,
  shadowRadius: 3,
};
/**
 * Serves two entries of the table, so a change reaches both. It brings neither a background nor a
 * border width: the green edge appears only once a style such as bw_1 is added.
 */
const raisedCard: Style = {
  ...cardShadow,
  borderColor: ThemeColors.green3,
  elevation: 3,
  borderRadius: 10,
};
/**
 * Only the bottom edge has a width, so the colour shows as a single line under the text. The
 * height is left to the users of this group: input2 fixes it at 40, textArea sets just a minimum.
 */
const writtenLine: Style = {
  color: ThemeColors.grayDark2,
  borderBottomWidth: 0.5,
  borderColor: line,
};
/**
 * A minimum instead of a height lets the field grow with its text. The font size is worked out
 * here once, at load, and is not computed again while the app runs. input_multiline spreads this
 * and raises the minimum from 40 to 60.
 */
const textArea: Style = { ...writtenLine, minHeight: 40, fontSize: normalizeSize(14) };

/** The one table of styles; screens add what is theirs alone. */
export const GlobalStyles = StyleSheet.create({
  // Layout
  container: { flex: 1 },
  fg_1: { flexGrow: 1 },
  fd_row: { flexDirection: 'row' },
  fd_column: { flexDirection: 'column' },
  fwrap_wrap: { flexWrap: 'wrap' },
  xy_center: centered,
  y_center: { justifyContent: 'center' },
  x_center: { alignItems: 'center' },
  p_relative: { position: 'relative' },
  p_absolute: { position: 'absolute' },

  // Backgrounds
  bg_black: bg('black'),
  bg_white: bg('white'),
  bg_green: bg('green'),
  bg_red: bg('red'),
  bg_orange: bg('orange'),
  bg_green5: bg('green5'),
  bg_green3: bg('green3'),
  bg_gLight1: bg('grayLight1'),
  bg_gLight2: bg('grayLight2'),
  bg_gLight4: bg('grayLight4'),
  bg_gLight7: bg('grayLight7'),
  bg_gLight8: bg('grayLight8'),
  bg_gDark1: bg('grayDark1'),
  bg_gDark2: bg('grayDark2'),
  bg_gDark3: bg('grayDark3'),
  bg_gDark4: bg('grayDark4'),
  bg_gDark5: bg('grayDark5'),
  bg_gDark8: bg('grayDark8'),

  // Text colours
  color_green: color('green'),
  color_green2: color('green2'),
  color_green3: color('green3'),
  color_back: color('black'),
  color_white: color('white'),
  color_red: color('red'),
  color_blue: color('blue'),
  color_glight2: color('grayLight2'),
  color_glight4: color('grayLight4'),
  color_glight7: color('grayLight7'),
  color_gdark2: color('grayDark2'),
  color_gdark4: color('grayDark4'),
  color_gdark5: color('grayDark5'),
  color_gdark7: color('grayDark7'),
  color_gdark8: color('grayDark8'),
  color_gdark9: color('grayDark9'),

  // Borders: the colours show only with a width
  bcolor_facebook: border('facebook'),
  bcolor_instagram: border('instagram'),
  bcolor_linkedin: border('linkedin'),
  bcolor_twitter: border('twitter'),
  bcolor_pinterest: border('pinterest'),
  bcolor_gray: border('grayLight7'),
  bcolor_green: border('green'),
  bcolor_white: border('white'),
  bcolor_gray_dark: bg('grayDark7'),
  bw_1: { borderWidth: 1 },

  // Margins
  ...family('ml', [5, 10, 15, 20, 25, 30], (marginLeft) => ({ marginLeft })),
  ...family('mr', [5, 10, 15, 20, 30], (marginRight) => ({ marginRight })),
  ...family('mt', [5, 10, 15, 18, 20, 25, 30, 35, 40, 50, 100], (marginTop) => ({ marginTop })),
  ...family('mb', [2, 5, 10, 15, 20, 50], (marginBottom) => ({ marginBottom })),
  ...family('mx', [5, 10, 15, 20, 25, 30, 70], (marginHorizontal) => ({ marginHorizontal })),
  ...family('my', [5, 10, 15, 20, 25], (marginVertical) => ({ marginVertical })),
  ...family('mxy', [5, 10, 15, 20], (margin) => ({ margin })),

  // Paddings
  ...family('pl', [4, 5, 10, 20, 290], (paddingLeft) => ({ paddingLeft })),
  ...family('pr', [5, 10, 20], (paddingRight) => ({ paddingRight })),
  ...family('pt', [10, 20], (paddingTop) => ({ paddingTop })),
  ...family('pb', [10, 20], (paddingBottom) => ({ paddingBottom })),
  ...family('px', [5, 10, 15, 20], (paddingHorizontal) => ({ paddingHorizontal })),
  px_3: { paddingHorizontal: 5 },
  ...family('py', [5, 10, 20], (paddingVertical) => ({ paddingVertical })),
  ...family('pxy', [5, 10, 15, 20], (padding) => ({ padding })),

  // Text
  ff_roboto: { fontFamily: 'Roboto-Regular' },
  ff_roboto_italic: { fontFamily: 'Roboto-Italic' },
  ff_montserrat: { fontFamily: 'Montserrat-Regular' },
  fw_light: { fontWeight: '300' },
  fw_medium: { fontWeight: '500' },
  fw_bold: { fontWeight: '700' },
  fw_normal_bold: { fontWeight: 'bold' },
  ...family(
    'fz',
    [8, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 24, 25, 28, 30, 32, 34, 36, 38, 40, 48],
    (size) => ({ fontSize: normalizeSize(size) }),
  ),
  lh_20: { lineHeight: 20 },
  text_center: { textAlign: 'center' },
  text_right: { textAlign: 'right' },
  text_left: { textAlign: 'left' },

  // Sizes
  ...family('width', [20, 25, 30, 40, 50, 60, 80, 100, 120, 140, 150, 180, 950], (width) => ({
    width,
  })),
  ...family('width_perc', [30, 50, 60, 70, 80, 90, 100], (share) => ({ width: `${share}%` })),
  ...family(
    'height',
    [20, 25, 30, 40, 50, 60, 70, 80, 90, 99, 100, 120, 135, 140, 170, 175, 180, 200, 240, 500],
    (height) => ({ height }),
  ),
  ...family('mheight', [50, 100], (minHeight) => ({ minHeight })),

  // Corners
  ...family('br', [5, 10, 15, 20, 30, 40, 45, 50, 100], (borderRadius) => ({ borderRadius })),
  ...family('brl', [10], leftCorners),
  ...family('brleft', [10, 15, 20], leftCorners),
  brr_10: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
  brt_10: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  brb_10: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },

  // Buttons
  btn_xs_lite: smallButton,
  button_xs: { ...smallButton, marginHorizontal: 10 },
  button: { height: 45, paddingHorizontal: 10, marginHorizontal: 10, ...centered },
  button_round: { borderRadius: 45 },
  btnicon_xs: {
    width: 30,
    height: 30,
    borderRadius: 15,
    borderColor: ThemeColors.white,
    ...centered,
  },
  btn_float_br: floatingButton,
  /** Above the tab bar that menu layout "3" has at the foot. */
  btn_float_br_menu_3: { ...floatingButton, bottom: 60 },
  container_with_btn_float: { paddingBottom: 60 },

  // Header bar
  navbar_wrapper: { flexDirection: 'row', height: 50, justifyContent: 'center' },
  navbar_section_left: { width: 50, ...centered },
  navbar_section_right: { width: 50, ...centered },
  navbar_section_center: { flex: 1, flexDirection: 'row', ...centered },
  navbar2_section_left: { width: 50, ...centered },
  navbar2_section_right: { width: 80, ...centered },
  navbar2_section_center: { flex: 1, justifyContent: 'center' },

  // Lines and outlines
  hr: { borderBottomWidth: 1, borderColor: line, paddingVertical: 5 },
  hr_xs: { borderBottomWidth: 0.5, borderColor: line },
  border_bottom: { borderBottomWidth: 1, borderColor: line },
  border_top: { borderTopWidth: 1, borderColor: line },
  /** One item of a list. */
  list_row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: line,
  },
  /** The frame of a field. */
  outlined: { borderWidth: 1, borderColor: ThemeColors.outline, borderRadius: 8 },
  border_round: { borderWidth: 2, borderColor: line, borderRadius: 10 },

  // Inputs
  // Without a padding of their own, Android's fields have one that cuts the text.
  input: {
    height: 40,
    paddingVertical: 0,
    color: ThemeColors.grayDark2,
    paddingHorizontal: 10,
    marginHorizontal: 10,
    textAlign: 'center',
  },
  /** Fills a line that it can share with a sign or a button. */
  input_line: {
    fontFamily: 'Roboto-Regular',
    fontSize: normalizeSize(14),
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingVertical: 0,
    color: ThemeColors.grayDark2,
  },
  input_round: { borderRadius: 40 },
  input_group: { marginBottom: 10 },
  input2: { ...writtenLine, height: 40, paddingVertical: 0, fontSize: normalizeSize(12) },
  input_textarea: textArea,
  input_multiline: { ...textArea, minHeight: 60 },
  container_input: { height: 40, borderBottomWidth: 0.5, borderColor: line },
  select: {
    height: 40,
    fontSize: normalizeSize(16),
    paddingTop: 13,
    paddingBottom: 12,
    paddingHorizontal: 10,
    borderBottomWidth: 0.5,
    borderColor: line,
    borderRadius: 4,
    backgroundColor: ThemeColors.transparent,
    color: ThemeColors.grayDark2,
  },

  // Cards
  shadow_bottom: cardShadow,
  /** What a card lies on. */
  white_card: {
    ...cardShadow,
    borderRadius: 10,
    elevation: 3,
    backgroundColor: ThemeColors.white,
  },
  shadow_top: {
    shadowColor: ThemeColors.black,
    shadowOffset: { width: 200, height: 100 },
    shadowOpacity: 0.3,
  },
  shadow_bottom_coffeeshop: raisedCard,
  shadow_bottom_workoffer: raisedCard,
  /** Outlines what the user has not seen yet. */
  active_card: { borderRadius: 10, borderWidth: 2, borderColor: ThemeColors.green3 },

  // Overlays
  float_left: { position: 'absolute', bottom: 0, left: 0 },
  float_top_right_notification: { position: 'absolute', top: -7, right: -4 },
});

/**
 * Has to stay a function declaration: the table above already calls it while the module loads, and
 * only a declaration is hoisted with its body. As a const arrow at this place it would throw a
 * ReferenceError.
 */
function leftCorners(size: number): Style {
  // Leaves the right corners alone. A single corner outranks borderRadius in React Native, so br_5
  // together with brleft_15 gives 15 on the left and 5 on the right, in either order.
  return { borderTopLeftRadius: size, borderBottomLeftRadius: size };
}
