/*
 * Chooses how to show a file from its extension alone: a picture, a video, or a document for
 * everything else. Pictures and videos are tiles that open another screen, while a document opens
 * in a window over this one. The inForm flag runs through all the branches: it changes the preview
 * of videos, the treatment of ".jpeg" and whether saving is offered.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { getExtUpper } from '@/core/server/files';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { VideoFrame } from '@/platform/VideoFrame';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome5 } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { FileLine } from '@/ui/files/FileLine';
import { PdfWindow } from '@/ui/files/PdfWindow';
import { DocumentTile } from '@/ui/publishing/DocumentField';

interface Props {
  /** The full address, and the name of a file that is still to be sent. */
  file: { uri: string; name?: string };
  /** The report is being written: its files cannot be saved from here. */
  inForm?: boolean;
}

/** A picture, a video or a document that goes with a report. */
export function ReportFile({ file: { uri, name }, inForm = false }: Props) {
  // The name goes first because the address of a file on the device need not end in its extension.
  // The lists below expect the dot and capitals, so "foto.jpg" has to arrive as ".JPG".
  const extension = getExtUpper(name ?? uri);
  const document = { uri };
  // Tells the viewers where the file comes from; it is false while the report is being written.
  const is_from_daily_reports = !inForm;

  // The form lists a ".jpeg" as it lists documents.
  if (['.JPG', '.PNG'].includes(extension) || (extension === '.JPEG' && !inForm))
    return (
      <Tap
        label="Ver foto"
        onPress={() => navigateTo(RouteNames.IMAGE_VIEWR, { document, is_from_daily_reports })}
        style={styles.tile}
      >
        <CachedImage source={document} resizeMode="contain" style={StyleSheet.absoluteFill} />
      </Tap>
    );
  // In the form the tile shows the video itself through VideoFrame; in a finished report it shows
  // the same school picture for every video.
  if (['.MP4', '.AMV'].includes(extension))
    return (
      <Tap
        label="Ver video"
        onPress={() =>
          navigateTo(RouteNames.GALLERY_OLD_PREVIEW_DAILY_REPORTS, {
            document,
            is_from_daily_reports,
            show_delete: false,
          })
        }
        style={styles.tile}
      >
        {inForm ? <VideoFrame address={uri} style={StyleSheet.absoluteFill} /> : <AnyVideo />}
      </Tap>
    );
  // A file still to be sent has a name and gets a tile that shows it. Without a name there is only
  // the address, and the document can be opened from there. An extension that is in neither list
  // also ends here.
  return name ? <DocumentTile name={name} /> : <Document address={uri} mayBeSaved={!inForm} />;
}

/** The school's picture for its videos. */
function AnyVideo() {
  // Read from the store here, so only tiles that show this picture subscribe to it.
  const picture = useSelector(({ school }: CoreState) => school.image_video_gallery);
  return (
    <CachedImage source={pictureOf(picture)} style={[StyleSheet.absoluteFill, styles.video]}>
      <FontAwesome5 name="play-circle" size={40} color={ThemeColors.white} />
    </CachedImage>
  );
}

/**
 * For the save prop, undefined counts as not given and leaves PdfWindow to its own way, while null
 * is passed on as a value and marks that there is no saving. The two must not be swapped.
 */
function Document({ address, mayBeSaved }: { address: string; mayBeSaved: boolean }) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <FileLine
        icon="paperclip"
        text="Abrir archivo .PDF"
        color={ThemeColors.accent}
        onPress={() => setVisible(true)}
      />
      <PdfWindow
        address={address}
        visible={visible}
        onClose={() => setVisible(false)}
        save={mayBeSaved ? undefined : null}
      />
    </>
  );
}

/**
 * The fixed size gives the absolutely placed picture or video its measure, and overflow hidden
 * cuts it to the round corners.
 */
const styles = StyleSheet.create({
  tile: {
    width: 200,
    height: 200,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: ThemeColors.grayLight4,
  },
  video: { ...GlobalStyles.xy_center, backgroundColor: ThemeColors.grayDark3 },
});
