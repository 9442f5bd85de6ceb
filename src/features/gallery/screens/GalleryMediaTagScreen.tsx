import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import type { FoundUser } from '@/core/server/search';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { windowSize } from '@/platform/window';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Tap } from '@/ui/base/Tap';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';
import { type UserSearchHandle, UserSearchModal } from '@/ui/windows/UserSearchModal';

import { TagLabel } from '../components/TagLabel';
import * as GalleryActions from '../requests';
import type { MediaTag } from '../requests';
import * as UploadActions from '../upload';

/** Marks people on a photo: on one that waits for its upload, or on one of an album. */
export function GalleryMediaTagScreen() {
  const params = useParams(RouteNames.GALLERY_CREATE_MEDIA_TAG);
  const [tags, setTags] = useState((!params.edit && params.media.tags) || []);
  const sending = useTagging(params, tags, setTags);
  const goBack = useFormBack({ sending, holdsForm: true });

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal
        title="Etiquetar personas"
        closes
        onPressLeft={goBack}
        item_right="Hecho"
        onPressRight={sending.start}
        loading={sending.busy}
      />
      <Text style={styles.hint}>Manten presionado donde quieres etiquetar.</Text>
      <TaggedPhoto
        source={params.edit ? pictureOf(params.media.file) : params.media}
        tags={tags}
        onChange={setTags}
      />
    </View>
  );
}

/** Keeps the people with the photo, or sends them; those whom the server refuses stay. */
function useTagging(
  params: ParamsOf<typeof RouteNames.GALLERY_CREATE_MEDIA_TAG>,
  tags: MediaTag[],
  setTags: (tags: MediaTag[]) => void,
) {
  const { albumMediaUpdate } = useActions(GalleryActions);
  const { postGalleryMediaMultiAddTags } = useActions(UploadActions);
  const leave = useWayBack();

  return useSending(async (signal) => {
    if (!params.edit) {
      albumMediaUpdate(params.media.key, { tags });
      navigateToBack();
    } else if (tags.length > 0) {
      const refused = await postGalleryMediaMultiAddTags(params.media.id, tags, signal);
      setTags(refused);
      if (signal.aborted) return;
      if (refused.length > 0) showAlert('Etiquetar Personas');
      else showAlert('Etiquetar Personas', 'Los usuarios fueron etiquetados con exito', leave);
    }
  });
}

interface PhotoProps {
  source: { uri: string };
  tags: MediaTag[];
  onChange: (tags: MediaTag[]) => void;
}

/** The photo with its labels; a long press on it adds a person there. */
function TaggedPhoto({ source, tags, onChange }: PhotoProps) {
  // The places are told in percent of the window, also after it has changed.
  const [area] = useState(windowSize);
  const picture = { width: area.width - 2 * MARGIN, height: area.height - AROUND };
  const spot = useRef({ locationX: 0, locationY: 0 });
  const people = useRef<UserSearchHandle>(null);

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    // A key has no place of its own: it marks the middle.
    const { locationX = picture.width / 2, locationY = picture.height / 2 } = nativeEvent ?? {};
    spot.current = {
      locationX: (100 * locationX) / area.width,
      locationY: (100 * locationY) / area.height,
    };
    people.current?.open();
  };
  const addPerson = ([person]: FoundUser[]) => {
    if (person) onChange([...tags, { ...spot.current, id: person.id, name: fullName(person) }]);
  };

  return (
    <KeyboardScroll>
      <UserSearchModal
        title="Personas"
        onRef={people}
        autoload={false}
        filter_accept_messages
        select_save={false}
        select_close
        onChange={addPerson}
      />
      <View>
        <Tap label="Foto" onLongPress={press} style={styles.photo}>
          <CachedImage source={source} resizeMode="contain" style={picture} />
        </Tap>
        {tags.map((tag, index) => (
          <TagLabel
            key={index}
            tag={tag}
            area={area}
            onRemove={() => onChange(tags.filter((one) => one !== tag))}
          />
        ))}
      </View>
    </KeyboardScroll>
  );
}

const MARGIN = 5;
/** What the page keeps free above and below the photo. */
const AROUND = 400;

const styles = StyleSheet.create({
  hint: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    padding: 15,
    backgroundColor: ThemeColors.grayLight4,
    color: ThemeColors.grayDark2,
  },
  photo: { marginHorizontal: MARGIN },
});
