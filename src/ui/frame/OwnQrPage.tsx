/*
 * Shows the profile head, the name and a QR picture of the signed-in user in a scrolling inner
 * page. Opening the page triggers `getQRProfile`, while the picture itself is read from the store
 * through `profileQrPicture`; the code appears once that selector yields a URI.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import { fullName } from '@/core/person';
import { profileQrPicture } from '@/core/session/accessQr';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { properName } from '@/core/text';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { ProfileHead } from '../cards/ProfileHead';
import { profileTexts } from '../cards/profileTexts';

import { InnerPage } from './InnerPage';

/** The user's own code, for others to read. */
export function OwnQrPage() {
  const profile = useSelector(({ user }: CoreState) => user.profile);
  const uri = useSelector(profileQrPicture);
  const name = properName(fullName(profile));
  const { getQRProfile } = useActions();
  // `void` makes the effect return undefined, since React would take any other return value for a
  // cleanup function.
  useEffect(() => void getQRProfile(), [getQRProfile]);

  return (
    <InnerPage title={name} onPressLeft={navigateToBack}>
      <ScrollView contentContainerStyle={GlobalStyles.pb_20}>
        <ProfileHead profile={profile.profile} />
        <Text style={profileTexts.name}>{name}</Text>
        {uri && (
          <CachedImage
            source={{ uri }}
            alt="Mi código QR"
            resizeMode="contain"
            style={styles.code}
          />
        )}
      </ScrollView>
    </InnerPage>
  );
}

/**
 * The code stays square when space is short: in 280 points of width it is drawn 280 by 280.
 */
const styles = StyleSheet.create({
  code: { alignSelf: 'center', width: 300, maxWidth: '100%', aspectRatio: 1 },
});
