import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';

import type { MediaTag } from '@/core/media/types';
import { fullName } from '@/core/person';
import type { FoundUser } from '@/core/server/search';
import { ThemeColors } from '@/core/themeColors';
import { windowSize } from '@/platform/window';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { KeyboardScroll } from '../base/KeyboardScroll';
import { Standstill } from '../base/Standstill';
import { Tap } from '../base/Tap';
import { InnerPage } from '../frame/InnerPage';
import { type UserSearchHandle, UserSearchModal } from '../windows/UserSearchModal';

import { TagLabel } from './TagLabel';

interface PhotoProps {
  source: { uri: string };
  tags: MediaTag[];
  onChange: (tags: MediaTag[]) => void;
}

interface Props extends PhotoProps {
  busy?: boolean;
  onDone: () => void;
  onBack: () => void;
}

/** The page on which people are marked on a photo. */
export const TaggingPage = ({ busy, onDone, onBack, ...photo }: Props) => (
  <InnerPage
    title="Etiquetar personas"
    closes
    onPressLeft={onBack}
    item_right="Hecho"
    onPressRight={onDone}
    loading={busy}
  >
    <Text style={styles.hint}>Manten presionado donde quieres etiquetar.</Text>
    <Standstill value={Boolean(busy)}>
      <TaggedPhoto {...photo} />
    </Standstill>
  </InnerPage>
);

/** The photo with its labels; a long press on it adds a person there. */
function TaggedPhoto({ source, tags, onChange }: PhotoProps) {
  // The places are told in percent of the window, also after it has changed.
  const [area] = useState(windowSize);
  const picture = {
    width: area.width - 2 * MARGIN,
    height: Math.max(area.height - AROUND, LOWEST),
  };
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
/** In a low window the page scrolls. */
const LOWEST = 200;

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
