/*
 * Draws the head of a celebration in two forms. Users who look at their own see a title and the
 * date in the current year; for somebody else it shows the name, the bio and a line that depends
 * on whether the day is today. The kind supplies the date, the texts and the icon, so birthdays
 * and anniversaries share this code.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { dayjs } from '@/core/dates';
import { fullName, initials } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome5 } from '@/ui/base/icons';

import { dayAndMonth, isToday } from '../days';
import type { Kind } from '../kinds';
import type { Celebrant } from '../requests';

/** Who celebrates, and when. */
export function CelebrantHead({ kind, person }: { kind: Kind; person: Celebrant }) {
  const isOwn = useSelector(({ user }: CoreState) => sameId(user.profile.id, person.id));
  const { texts, icon } = kind;
  const day = kind.dateOf(person);
  // Empty when the date is missing, and the line with the date is then left out. Otherwise the
  // current year is added, not the one of the date: 1980-03-04 seen in 2026 reads "04 marzo 2026".
  const written = dayAndMonth(day);
  // || also passes over an empty string, so a blank bio gives way to the one in the profile. If
  // both are blank, Boolean() below keeps the empty string from being rendered outside a Text,
  // which React Native doesn't accept.
  const bio = person.bio || person.profile?.bio;
  const avatar = person.profile?.avatar;
  const sign = <FontAwesome5 name={icon} size={18} color={ThemeColors.green} />;
  // This picks a function, not a text; it is called below with the person's years, which may be
  // undefined.
  const status = isToday(day) ? texts.onTheDay : texts.inTheMonth;
  return (
    <View style={styles.head}>
      {isOwn && (
        <Text accessibilityRole="header" style={[styles.text, styles.title]}>
          {texts.mine}
        </Text>
      )}
      <CachedImage source={pictureOf(avatar)} style={styles.avatar}>
        {!avatar && (
          <Text aria-hidden style={styles.initials}>
            {initials(person)}
          </Text>
        )}
      </CachedImage>
      {isOwn ? (
        written !== '' && <Text style={styles.text}>{`${written} ${dayjs().year()}`}</Text>
      ) : (
        <>
          <Text accessibilityRole="header" style={[styles.text, styles.name]}>
            {fullName(person)}
          </Text>
          {Boolean(bio) && <Text style={styles.text}>{bio}</Text>}
          <View style={styles.status}>
            {sign}
            <Text style={styles.text}>{status(person.year_count)}</Text>
            {sign}
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The common base of the texts. Styles spread after it override it, so the initials get fz_18
 * instead of fz_14; the order of the spreads matters.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14 };

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8 },
  avatar: {
    ...GlobalStyles.xy_center,
    width: 100,
    height: 100,
    borderRadius: 50,
    backgroundColor: ThemeColors.grayDark7,
  },
  initials: { ...text, ...GlobalStyles.fz_18, color: ThemeColors.white },
  text: { ...text, ...GlobalStyles.text_center, flexShrink: 1, color: ThemeColors.grayDark2 },
  title: { ...GlobalStyles.fz_16, ...GlobalStyles.fw_bold },
  name: { ...GlobalStyles.fw_bold, color: ThemeColors.accent },
  status: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 5 },
});
