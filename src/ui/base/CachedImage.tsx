import { Image, type ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

export type Picture = number | { uri?: string | null } | string | null;

/** Stands for the photo of a person who has none. */
export const nobodysPicture = require('@/assets/imgs/avatar_not_found.png') as number;

interface Props extends Omit<ViewProps, 'style'> {
  source?: Picture;
  /** What the picture says, for a screen reader; empty for one that only decorates. */
  alt?: string;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  onLoad?: () => void;
  onError?: () => void;
  children?: ReactNode;
}

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

function isUsable(source?: Picture): source is number | { uri: string } {
  if (typeof source === 'number') return source > 0;
  return typeof source === 'object' && source !== null && Boolean(source.uri);
}

/** Gets a picture that a screen will need when there may be no connection. */
export const keepPicture = (address: string) =>
  void Image.prefetch(address, 'disk').catch(() => {});

/** A picture from the cache, with the children over it. Without a picture the place stays as it is. */
export function CachedImage({
  source,
  alt = '',
  resizeMode = 'cover',
  onLoad,
  onError,
  children,
  style,
  ...rest
}: Props) {
  return (
    <View {...rest} style={[styles.frame, style]}>
      {isUsable(source) && (
        <Image
          source={source as ImageProps['source']}
          style={StyleSheet.absoluteFill}
          contentFit={FITS[resizeMode]}
          cachePolicy="disk"
          onLoad={onLoad}
          onError={onError}
          accessibilityLabel={alt}
          accessible={alt !== ''}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
