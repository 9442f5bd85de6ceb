import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';

const PHOTO = 110;

/** The head that all profile pages have. */
export const ProfileStyles = StyleSheet.create({
  header_bg: { height: 150 },
  photo_wrapper: { ...GlobalStyles.x_center, height: PHOTO },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  /** Pulls the photo up into the band. */
  photo_position: { marginTop: -50, marginBottom: 10 },
  tab_wrapper: { flexDirection: 'row', height: 45 },
  /** A longer name gets more of the row. */
  tab: { ...GlobalStyles.xy_center, flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  tab_active: { borderBottomWidth: 1.5, borderColor: ThemeColors.green },
  btn_icon_camera_position: { marginTop: -50, marginLeft: 70 },
  btn_icon_cover_page: {
    ...GlobalStyles.xy_center,
    width: 180,
    borderRadius: 45,
    backgroundColor: ThemeColors.black30,
  },
});
