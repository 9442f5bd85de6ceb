import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { getExtUpper, mimeType } from '@/core/server/files';
import { shorten } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { kindOf } from '@/ui/messages/attachments';

interface Props {
  /** Where it is, and so of which kind. */
  address: string;
  /** What it is called, where that is known. */
  name?: string | null;
}

type Icon = ComponentProps<typeof FontAwesome>['name'];

const ICONS: Record<ReturnType<typeof kindOf>, Icon> = {
  picture: 'file-image-o',
  video: 'file-video-o',
  pdf: 'file-pdf-o',
  sheet: 'file-excel-o',
  text: 'file-text-o',
  slides: 'file-powerpoint-o',
  voice: 'file-audio-o',
  file: 'paperclip',
};

const MOST = 20;

/** A file as small as it goes: the picture itself, or what it is and its name. */
export function FileSummary({ address, name }: Props) {
  const telling = name && getExtUpper(name) ? name : address;
  if (mimeType(telling)?.startsWith('image/'))
    return <CachedImage source={{ uri: address }} style={styles.picture} />;
  return (
    <>
      <FontAwesome name={ICONS[kindOf(telling)]} size={22} color={ThemeColors.grayDark7} />
      {Boolean(name) && (
        <Text numberOfLines={1} style={styles.name}>
          {shorten(name!, MOST)}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50, borderRadius: 5 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    flexShrink: 1,
    color: ThemeColors.grayDark2,
  },
});
