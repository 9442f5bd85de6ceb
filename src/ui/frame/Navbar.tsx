/*
 * Draws a bar of three sections from the `school` slice of the store and the caller's props. The
 * left item takes presses when a handler applies, the centre shows the school's icon as a link to
 * its website, and the right section is an empty area. With a `header_image` the picture becomes
 * the background and the centre stays empty; otherwise a plain colour is used. Both wrappers
 * receive the same `content`, so the sections behave alike in either look.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { goHome } from '@/core/navigation';
import { pictureOf } from '@/core/server/addresses';
import { ServiceSettings } from '@/core/server/config';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { openOutside } from '@/platform/links';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome, IcomoonIcon } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props {
  item_left?: ReactNode;
  /** What a screen reader says of the left item. */
  leftLabel?: string;
  onPressLeft?: () => void;
  /** The right end draws nothing, and can be pressed all the same. */
  rightLabel?: string;
  onPressRight?: () => void;
  /** The bar's colour for a school that has none. */
  bg?: string;
  /** A main screen: with home template "1" its left item becomes the way home. */
  isHomeNav?: boolean;
}

/**
 * Stands in only when `item_left` is undefined; a caller that passes null gets no icon.
 */
const menuIcon = <IcomoonIcon name="menu" size={15} color={ThemeColors.white} />;
/** The school's bar at the top of the main screens. */
export function Navbar({
  item_left = menuIcon,
  leftLabel = 'Menú',
  onPressLeft,
  rightLabel,
  onPressRight,
  bg = ThemeColors.green3,
  isHomeNav = false,
}: Props) {
  const { header_image, header_color, icon, website, home_template } = useSelector(
    ({ school }: CoreState) => school,
  );
  const leadsHome = isHomeNav && home_template === '1';
  // When the left item is null, the press leads home only if there is no header picture. With a
  // picture and no item, `goesHome` is false and the caller's `onPressLeft` is kept, if it gave
  // one.
  const goesHome = leadsHome && (Boolean(item_left) || !header_image);
  const pressLeft = goesHome ? goHome : onPressLeft;
  const leftItem =
    leadsHome && item_left ? (
      <FontAwesome name="home" size={20} color={ThemeColors.white} />
    ) : (
      item_left
    );

  const openWebsite = () => {
    const hasPage = website && website !== 'https://' && website !== 'http://';
    void openOutside(hasPage ? website : ServiceSettings.makerPage);
  };

  const content = (
    <>
      {pressLeft ? (
        <Tap
          label={goesHome ? 'Inicio' : leftLabel}
          onPress={pressLeft}
          style={GlobalStyles.navbar_section_left}
        >
          {leftItem}
        </Tap>
      ) : (
        <View style={GlobalStyles.navbar_section_left}>{leftItem}</View>
      )}
      <View style={GlobalStyles.navbar_section_center}>
        {!header_image && (
          <Tap label="Página web del colegio" role="link" onPress={openWebsite}>
            <CachedImage
              source={icon ? pictureOf(icon) : require('@/assets/imgs/school_logo.png')}
              resizeMode="contain"
              style={[GlobalStyles.width_30, GlobalStyles.height_30]}
            />
          </Tap>
        )}
      </View>
      {onPressRight ? (
        <Tap label={rightLabel} onPress={onPressRight} style={GlobalStyles.navbar_section_right} />
      ) : (
        <View style={GlobalStyles.navbar_section_right} />
      )}
    </>
  );

  // `||` lets an empty `header_color` fall back to `bg` too, not only a missing one.
  return header_image ? (
    <CachedImage
      source={pictureOf(header_image)}
      resizeMode="stretch"
      style={GlobalStyles.navbar_wrapper}
    >
      {content}
    </CachedImage>
  ) : (
    <View style={[GlobalStyles.navbar_wrapper, { backgroundColor: header_color || bg }]}>
      {content}
    </View>
  );
}
