/*
 * Shows up to three sections about a person: biography, social networks and interests. Each
 * heading is drawn under the same condition as its content, so a person who has filled in nothing
 * gets an empty view rather than bare titles. The data comes in by `person`; only the colour
 * behind the interests is read from the store.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { DirectoryPerson } from '@/core/person';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { hasNetworks, NetworkLinks } from '@/ui/cards/NetworkLinks';

/**
 * One list serves both the check and the links, so the heading appears for the same networks that
 * are then drawn.
 */
const networks = ['instagram', 'twitter', 'facebook', 'linkedin'] as const;

const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={[styles.text, GlobalStyles.fw_bold]}>
    {children}
  </Text>
);

/** What somebody tells of himself. */
export function PersonAbout({ person }: { person: DirectoryPerson }) {
  const { user_bio, groups_free_asociation_public: interests = [] } = person;
  // The school's colour is known only at run time, so it is laid over the fixed `interest` style
  // while rendering.
  const backgroundColor = useSelector(({ school }: CoreState) => school.secondary_color);
  return (
    <View style={styles.about}>
      {Boolean(user_bio) && (
        <>
          <Heading>Biografía</Heading>
          <Text selectable style={styles.text}>
            {user_bio}
          </Text>
        </>
      )}
      {hasNetworks(person, networks) && (
        <>
          <Heading>Redes Sociales</Heading>
          <NetworkLinks pages={person} networks={networks} />
        </>
      )}
      {interests.length > 0 && (
        <>
          <Heading>Intereses</Heading>
          <View style={styles.interests}>
            {interests.map(({ name }) => (
              <View key={name} style={[styles.interest, { backgroundColor }]}>
                <Text style={styles.name}>{name}</Text>
              </View>
            ))}
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Must stand above `styles`, which spreads it while the module loads; the components can use
 * `styles` earlier in the text because they read it only when rendered.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14 };

const styles = StyleSheet.create({
  about: { gap: 12 },
  text: { ...text, color: ThemeColors.grayDark2 },
  interests: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
  },
  interest: {
    ...GlobalStyles.xy_center,
    width: '48%',
    minHeight: 44,
    padding: 8,
    borderRadius: 22,
  },
  name: { ...text, ...GlobalStyles.fw_bold, ...GlobalStyles.text_center, color: ThemeColors.white },
});
