import AntDesign from '@expo/vector-icons/AntDesign';
import createIconSet from '@expo/vector-icons/createIconSet';
import FontAwesome from '@expo/vector-icons/FontAwesome';
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store';

import glyphs from '../assets/fonts/icomoon.json';

export { AntDesign, FontAwesome, FontAwesome5, MaterialIcons };

/** The app's own icon font. */
export const IcomoonIcon = createIconSet(glyphs, 'icomoon', require('../assets/fonts/icomoon.ttf'));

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
