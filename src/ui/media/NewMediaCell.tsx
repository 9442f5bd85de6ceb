/*
 * Draws one cell of the grid: the tile with its buttons, the reason of a refusal, and the comment
 * field. It keeps no state of its own; each change goes up through the callbacks together with the
 * media object it concerns. What can be done depends on two things: whether a sending is under
 * way, and whether the entry already has a media_id.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { NewMedia } from '@/core/media/types';
import { isVideo } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Input } from '../base/Input';
import { Tap } from '../base/Tap';

import { mediaGrid, MediaTile } from './NewMediaTile';

export interface NewMediaActions {
  /**
   * Called at each change of the text, with the whole text and not just what was added.
   */
  onDescribe: (media: NewMedia, description: string) => void;
  onRemove: (media: NewMedia) => void;
  /** Opens the page on which people are marked on a photo. */
  onTag: (media: NewMedia) => void;
}

interface Props extends NewMediaActions {
  media: NewMedia;
  /** Its place in the list, from 1. */
  position: number;
  /**
   * While true, the buttons to remove and to tag are gone and the comment cannot be edited.
   */
  isSending: boolean;
  /** The server did not take all of it. */
  wasRefused: boolean;
}

/**
 * The order matters: an unsure entry is told as such whether or not it has an id. Otherwise a
 * missing id means that the upload itself failed, and a present one that the file arrived but its
 * tags did not.
 */
const stateOf = ({ unsure, media_id }: NewMedia) => {
  if (unsure) return 'Puede que ya esté guardado';
  return media_id === undefined ? 'No se pudo subir' : 'Faltan las etiquetas';
};

/** A photo or video that waits for its upload, with what is said about it. */
export function NewMediaCell({
  media,
  position,
  isSending,
  wasRefused,
  onDescribe,
  onRemove,
  onTag,
}: Props) {
  const { uri, media_id, description = '' } = media;
  // Compared with undefined, so that an id of 0 would count as stored too. A stored entry keeps
  // its comment locked even after the sending has ended, though it can still be removed or tagged.
  const isStored = media_id !== undefined;

  return (
    <View style={mediaGrid.cell}>
      <MediaTile source={media}>
        {isSending && isStored && (
          <View style={styles.sign}>
            <FontAwesome name="check" size={14} color={ThemeColors.white} />
          </View>
        )}
        {!isSending && (
          <Tap
            label={`Quitar archivo ${position}`}
            onPress={() => onRemove(media)}
            style={styles.remove}
          >
            <View style={styles.sign}>
              <FontAwesome name="close" size={14} color={ThemeColors.white} />
            </View>
          </Tap>
        )}
        {!isSending && !isVideo(uri) && (
          <Tap onPress={() => onTag(media)} style={styles.tag}>
            <Text style={styles.tagText}>Etiquetar personas </Text>
          </Tap>
        )}
      </MediaTile>
      {wasRefused && <Text style={styles.refusal}>{stateOf(media)}</Text>}
      <Input
        defaultValue={description}
        onChangeText={(text) => onDescribe(media, text)}
        editable={!isSending && !isStored}
        placeholder="Haz un comentario sobre esta foto."
        placeholderTextColor={ThemeColors.grayDark7}
        accessibilityLabel={`Haz un comentario sobre esta foto. ${position}`}
        multiline
        style={styles.comment}
      />
    </View>
  );
}

/**
 * Spread first into the styles below, so that their own keys win over it.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

/**
 * The area to press is 44 points wide and high, around a visible sign of 26; a radius of 13, half
 * of that, makes the sign a circle.
 */
const styles = StyleSheet.create({
  remove: {
    ...GlobalStyles.xy_center,
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
  },
  sign: {
    ...GlobalStyles.xy_center,
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: ThemeColors.black80,
  },
  tag: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderTopRightRadius: 8,
    backgroundColor: ThemeColors.black80,
  },
  tagText: { ...text, color: ThemeColors.white },
  refusal: { ...text, marginTop: 6, color: ThemeColors.red_2 },
  comment: {
    ...text,
    ...GlobalStyles.outlined,
    minHeight: 60,
    marginTop: 6,
    padding: 8,
    textAlignVertical: 'top',
    color: ThemeColors.grayDark2,
  },
});
