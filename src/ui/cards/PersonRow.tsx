import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage, nobodysPicture } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';

export interface PersonRowProps {
  name: string;
  detail?: string;
  picture?: string | null;
  /** Stands on a grey disc where there is no picture: initials, or an icon. */
  instead?: ReactNode;
  bold?: boolean;
  /** There is something to know about the person. */
  alert?: boolean;
  /** Stands under the name. */
  marks?: ReactNode;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

/** A person or a group in a list. */
export const PersonRow = ({
  name,
  detail,
  picture,
  instead,
  bold = false,
  alert = false,
  marks,
  children,
}: PersonRowProps) => (
  <View style={styles.row}>
    <CachedImage
      source={pictureOf(picture)}
      instead={picture || instead === undefined ? nobodysPicture : undefined}
      style={[styles.picture, !picture && instead !== undefined && styles.disc]}
    >
      {!picture &&
        (typeof instead === 'string' ? (
          <Text aria-hidden style={styles.initials}>
            {instead}
          </Text>
        ) : (
          instead
        ))}
    </CachedImage>
    <View style={GlobalStyles.container}>
      <Text style={[styles.name, bold && GlobalStyles.fw_bold, alert && styles.alert]}>{name}</Text>
      {Boolean(detail) && (
        <Text numberOfLines={1} style={styles.detail}>
          {detail}
        </Text>
      )}
      {marks}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  picture: { ...GlobalStyles.xy_center, width: 40, height: 40, borderRadius: 20 },
  disc: { backgroundColor: ThemeColors.grayDark7 },
  initials: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.white },
  name: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
  alert: { color: ThemeColors.red_2 },
  detail: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark7 },
});
