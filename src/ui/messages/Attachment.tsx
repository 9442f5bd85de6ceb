/*
 * Turns the address of a message's file into the control that fits its kind. Pictures and videos
 * open a viewer page through navigation, voice notes play in place, and documents become a line
 * that opens or downloads them. The parent can replace the action for PDFs and for office
 * documents; the others are fixed here.
 */
import { StyleSheet } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { getExtUpper } from '@/core/server/files';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import { FileLine } from '../files/FileLine';

import { askPdfDownload, downloadAttachment, kindOf } from './attachments';
import { VoiceNote } from './VoiceNote';

export interface AttachmentOperations {
  /** Shows a PDF; without it the document is downloaded. */
  open_pdf?: (address: string) => void;
  /** Takes an office document; without it the file is downloaded. */
  download_archive?: (address: string) => void;
  /** Stands for a video. */
  video_image?: string | null;
}

interface Props extends AttachmentOperations {
  /** A full address, or a file of the device. */
  address: string;
  color: string;
  /**
   * Whatever else the voice player needs, taken from its own props so the two cannot drift apart.
   * Address and color are left out because they come from this component.
   */
  voice: Omit<Parameters<typeof VoiceNote>[0], 'address' | 'color'>;
}

/**
 * Its keys are the kinds that reach the `default` branch below. A new kind needs either an icon
 * here or a case of its own.
 */
const archiveIcons = {
  sheet: 'file-excel-o',
  text: 'file-text-o',
  slides: 'file-powerpoint-o',
} as const;

/** The file of a message, shown by its kind. */
export function Attachment({ address, color, voice, ...operations }: Props) {
  const { open_pdf, download_archive = downloadAttachment, video_image } = operations;
  // One object for two uses: the source of the preview and the parameter of the viewer pages.
  const document = { uri: address };
  const kind = kindOf(address);

  switch (kind) {
    case 'picture':
      return (
        <Tap
          label="Ver imagen"
          onPress={() => navigateTo(RouteNames.IMAGE_VIEWR_CHAT, { document })}
        >
          <CachedImage source={document} resizeMode="contain" style={styles.picture} />
        </Tap>
      );
    // The preview is `video_image`, not a frame of the video. The dark background of the box gives
    // the play icon contrast where there is no picture.
    case 'video':
      return (
        <Tap
          label="Ver video"
          onPress={() =>
            navigateTo(RouteNames.GALLERY_OLD_PREVIEW_CHAT, { document, show_delete: false })
          }
        >
          <CachedImage source={pictureOf(video_image)} style={[styles.picture, styles.video]}>
            <FontAwesome name="play-circle" size={50} color={ThemeColors.white80} />
          </CachedImage>
        </Tap>
      );
    // A tap prefers the parent's viewer and otherwise downloads; a long press asks about
    // downloading in both cases.
    case 'pdf':
      return (
        <FileLine
          icon="file-pdf-o"
          text="Abrir PDF "
          color={color}
          onPress={() => (open_pdf ?? downloadAttachment)(address)}
          onLongPress={() => askPdfDownload(address)}
        />
      );
    case 'voice':
      return <VoiceNote address={address} color={color} {...voice} />;
    // Goes to the plain download even when `download_archive` is given, which is for office
    // documents only. The extension in the text tells the user what is coming.
    case 'file':
      return (
        <FileLine
          icon="paperclip"
          text={`Descargar archivo ${getExtUpper(address)}`}
          color={color}
          onPress={() => downloadAttachment(address)}
        />
      );
    // The sheet, text and slides kinds, which differ only in their icon.
    default:
      return (
        <FileLine
          icon={archiveIcons[kind]}
          text="Descargar Archivo"
          color={color}
          onPress={() => download_archive(address)}
        />
      );
  }
}

/**
 * A picture is 200 wide but shrinks with a narrower parent, while its height stays 200.
 */
const styles = StyleSheet.create({
  picture: { width: 200, maxWidth: '100%', height: 200, marginBottom: 5 },
  video: { ...GlobalStyles.xy_center, backgroundColor: ThemeColors.grayDark3 },
});
