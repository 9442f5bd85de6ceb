import { Image, type ImageProps } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

export type Picture = number | { uri?: string | null } | string | null;

/** Stands for the photo of a person who has none. */
export const nobodysPicture = require('@/assets/imgs/avatar_not_found.png') as number;

interface Props extends Omit<ViewProps, 'style'> {
  source?: Picture;
  /** Is shown when the picture is missing or cannot be loaded. */
  instead?: number;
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
  instead,
  alt = '',
  resizeMode = 'cover',
  onLoad,
  onError,
  children,
  style,
  ...rest
}: Props) {
  const [failed, setFailed] = useState<unknown>();
  const wanted = isUsable(source) ? source : undefined;
  const address = typeof wanted === 'object' ? wanted.uri : wanted;
  const shown = wanted && (instead === undefined || failed !== address) ? wanted : instead;
  const fail = () => {
    setFailed(address);
    onError?.();
  };
  return (
    <View {...rest} style={[styles.frame, style]}>
      {shown !== undefined && (
        <Image
          source={shown as ImageProps['source']}
          style={StyleSheet.absoluteFill}
          contentFit={FITS[resizeMode]}
          cachePolicy="disk"
          onLoad={onLoad}
          onError={fail}
          accessibilityLabel={alt}
          accessible={alt !== ''}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
