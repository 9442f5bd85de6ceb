/*
 * Finds one child of the signed-in user by the route's user_id and shows its picture, data and
 * awards; an id without a match gives an empty page. The picture can be replaced in two steps:
 * picking one fills new_photo, which brings up the save button, and a successful save stores the
 * same file in saved. While the two differ, the form counts as open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Child, ProfileBadge } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { properName } from '@/core/text';
import { type MediaFile, pickPicture } from '@/platform/gallery';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { ProfileHead } from '@/ui/cards/ProfileHead';
import { profileTexts } from '@/ui/cards/profileTexts';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBusy } from '@/ui/hooks/useBusy';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useOpenForm } from '@/ui/hooks/useOpenForm';
import { usePick } from '@/ui/publishing/usePick';

import { AwardGrid } from '../components/AwardGrid';
import { useHomeOnBack } from '../useHomeOnBack';
import { TITLE } from '../useProfileSaving';

const { width, height } = AppConstants.IMAGE_DEFAULT_SIZE;

/** One of the user's children. */
export function PublicProfileScreen() {
  const { user_id } = useParams(RouteNames.PROFILE_DETAIL);
  // The child is read from the store, not handed over by the route, so a changed profile shows
  // here without reopening the screen. A missing childrens list gives undefined, just as an
  // unknown id does.
  const child = useSelector(({ user }: CoreState) =>
    user.profile.childrens?.find(({ id }) => sameId(id, user_id)),
  );
  useHomeOnBack();
  return (
    <InnerPage title={properName(fullName(child))} onPressLeft={navigateToBack}>
      {/* A notification can be about somebody whom the profile does not know yet. */}
      {child ? <ChildProfile key={child.id} child={child} /> : <NoContent />}
    </InnerPage>
  );
}

/**
 * The key of child.id at the call gives each child its own state. Without it, a photo picked for
 * one child could still be waiting when the screen turns to another, and be saved there.
 */
function ChildProfile({ child }: { child: Child }) {
  const { putChildrenProfileUpdate, awardsOpenSelected } = useActions();
  const { name_plural } = useModuleNames(RouteNames.AWARDS);
  const [new_photo, setPhoto] = useState<MediaFile>();
  const [saved, setSaved] = useState<MediaFile>();
  // Both start undefined, so nothing is open. Picking A makes them differ, saving A makes them
  // equal again, and picking B afterwards opens the form anew. Objects are compared by identity
  // here, so saved must receive the very object that was picked.
  useOpenForm(new_photo !== saved);
  const pick = usePick(() => pickPicture({ width, height }), setPhoto);

  // The photo comes in as an argument, so the file that was sent is also the one put into saved.
  // If another is picked during the upload, new_photo still differs afterwards and goes on
  // counting as unsaved.
  const [busy, updateProfileUser] = useBusy(async (photo: MediaFile) => {
    const form = { avatar: photo.uri, avatar_change: true };
    // A failure ends here with saved untouched, so the form stays open and the save button can be
    // pressed again.
    if (!succeeded(await putChildrenProfileUpdate(child.id, form), TITLE)) return;
    setSaved(photo);
    showAlert(TITLE, 'Foto hijo modificado correctamente');
  });
  // The id goes to the store's action first and then into the route, so the action has been called
  // before the detail screen is asked for.
  const openAward = ({ id }: ProfileBadge) => {
    awardsOpenSelected(id);
    navigateTo(RouteNames.AWARDS_DETAIL, { id });
  };

  const { bio, location, birth_date } = child.profile ?? {};
  // Missing and empty values drop out, so no blank lines remain: without a bio and a location,
  // only the email and the birthday are drawn. Two equal texts do no harm, as the key is the
  // index.
  const lines = [bio, child.email, location, birth_date].filter(Boolean);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ProfileHead profile={child.profile} />
      <PillButton
        outlined
        label="Cambiar Foto Perfil"
        icon="camera"
        onPress={pick}
        style={styles.button}
      />
      {new_photo && (
        <PillButton
          label="Guardar nueva foto"
          busy={busy}
          onPress={() => updateProfileUser(new_photo)}
          style={styles.button}
        />
      )}
      <Text accessibilityRole="header" style={profileTexts.name}>
        {properName(fullName(child))}
      </Text>
      <View style={[GlobalStyles.border_bottom, styles.line]} />
      {lines.map((line, index) => (
        <Text key={index} style={profileTexts.line}>
          {line}
        </Text>
      ))}
      <Text accessibilityRole="header" style={profileTexts.heading}>
        {name_plural}
      </Text>
      <AwardGrid badges={child.badges ?? []} onPress={openAward} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, paddingBottom: 30 },
  button: { marginHorizontal: 20 },
  line: { marginHorizontal: 15 },
});
