/*
 * Lists the chosen photos and videos as a grid of tiles and the documents as rows of names, each
 * group only when it has entries. It keeps no state: a removal builds a new files object with one
 * list shortened and the other carried over, and passes it to change, so the parent must store it
 * for the entry to disappear.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { mediaGrid, MediaTile } from '@/ui/media/NewMediaTile';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import type { ContentForm } from '../requests';

interface Props {
  files: ContentForm['archives_and_documents'];
  change: (files: ContentForm['archives_and_documents']) => void;
}

/**
 * Since the button shows only an icon, the label has to say which entry it removes: the tile at
 * place 2 gets "Quitar archivo 3".
 */
interface RemoveProps {
  label: string;
  onPress: () => void;
}

const RemoveButton = (tap: RemoveProps) => (
  <Tap {...tap} style={styles.remove}>
    <FontAwesome name="trash" size={22} color={ThemeColors.red_2} />
  </Tap>
);

/**
 * Goes by position and returns a new array, leaving the given one untouched: place 1 of [a, b, c]
 * gives [a, c]. The comma in the type parameter keeps the TSX parser from reading it as a tag.
 */
const withoutPlace = <File,>(files: File[], place: number) =>
  files.filter((_, index) => index !== place);

/** What the user has chosen to upload. */
export const ChosenFiles = ({ files, change }: Props) => (
  <>
    {files.archives.length > 0 && (
      <View>
        <FieldCaption>Archivos seleccionados:</FieldCaption>
        <View style={mediaGrid.grid}>
          {files.archives.map((file, place) => (
            <View key={file.uri} style={mediaGrid.cell}>
              <MediaTile source={file} />
              <RemoveButton
                label={`Quitar archivo ${place + 1}`}
                onPress={() => change({ ...files, archives: withoutPlace(files.archives, place) })}
              />
            </View>
          ))}
        </View>
      </View>
    )}
    {files.documents.length > 0 && (
      <View>
        <FieldCaption>Documentos seleccionados:</FieldCaption>
        {files.documents.map((file, place) => (
          <View key={file.uri} style={styles.document}>
            <Text style={styles.name}>{file.name}</Text>
            <RemoveButton
              label={`Quitar ${file.name}`}
              onPress={() => change({ ...files, documents: withoutPlace(files.documents, place) })}
            />
          </View>
        ))}
      </View>
    )}
  </>
);

/**
 * The 44 by 44 box gives the 22-point icon a touch area larger than itself.
 */
const styles = StyleSheet.create({
  remove: { ...GlobalStyles.xy_center, width: 44, height: 44, alignSelf: 'flex-end' },
  document: { ...GlobalStyles.list_row, gap: 10 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
});
