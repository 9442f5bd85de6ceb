import createIconSet from '@expo/vector-icons/createIconSet';
import FontAwesomeSet from '@expo/vector-icons/FontAwesome';
import FontAwesome5Set from '@expo/vector-icons/FontAwesome5';
import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';
import { useSelector } from 'react-redux';

import glyphs from '@/assets/fonts/icomoon.json';
import type { CoreState } from '@/core/store/store';

/** A screen reader would read a glyph without a label as a strange letter. */
function iconOf<Props extends TextProps>(IconSet: ComponentType<Props>) {
  return function Icon(props: Props) {
    return <IconSet aria-hidden={!props.accessibilityLabel} {...props} />;
  };
}

type NamedIcon = TextProps & { name: string; size?: number; color?: string; solid?: boolean };

export const FontAwesome = iconOf(FontAwesomeSet);
export const FontAwesome5 = iconOf<NamedIcon>(FontAwesome5Set);

/** The app's own icon font. */
export const IcomoonIcon = iconOf(
  createIconSet(glyphs, 'icomoon', require('@/assets/fonts/icomoon.ttf')),
);

interface Props {
  font?: string;
  icon?: string;
  size: number;
  color?: string;
}

// The server names the glyph; a name that the font lacks draws a question mark.
type AnyGlyph = never;

/** An icon of the school's menus. A school with a secondary colour draws all of them in it. */
export function MenuIcon({ font, icon, size, color }: Props) {
  const secondary = useSelector(({ school }: CoreState) => school.secondary_color);
  const look = { name: icon as AnyGlyph, size, color: secondary || color };
  switch (font) {
    case 'IcomoonCustom':
      return <IcomoonIcon {...look} />;
    case 'FontAwesome5':
      return <FontAwesome5 {...look} />;
    default:
      return <FontAwesome {...look} />;
  }
}
