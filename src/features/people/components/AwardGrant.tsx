/*
 * Draws the block beneath an award that tells who granted it, with the message and date if there
 * are any. The granter and the date come from the first entry of `created_badge`, while the
 * message is the award's own `body`. It holds no state and asks the server for nothing, so it
 * shows just what the given `award` carries.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { UserBadge } from '@/core/awards';
import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { authorView } from '@/ui/comments/contentComments';

/** Who gave somebody an award, when and with which words. */
export function AwardGrant({ award }: { award: Pick<UserBadge, 'body' | 'created_badge'> }) {
  const { body, created_badge = [] } = award;
  const first = created_badge[0];
  // An absent list and an empty one both end here, so the heading is not drawn without a granter's
  // entry.
  if (!first) return null;
  const { name, avatar } = authorView(first.created_by);
  // An empty `body` drops its whole line, so the label "Mensaje: " never stands alone.
  return (
    <View style={styles.grant}>
      <Text accessibilityRole="header" style={[styles.text, GlobalStyles.fw_bold]}>
        otorgado por
      </Text>
      <View style={styles.line}>
        <CachedImage source={avatar} style={styles.avatar} />
        <View style={GlobalStyles.container}>
          <Text style={styles.text}>{name}</Text>
          {Boolean(body) && <Text style={styles.text}>{`Mensaje: ${body}`}</Text>}
          {first.created_date && (
            <Text style={styles.date}>
              {dayjs(first.created_date).format('MMMM DD YYYY, h:mm A')}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grant: { ...GlobalStyles.border_top, gap: 10, marginTop: 15, paddingTop: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
  date: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_11, color: ThemeColors.grayDark7 },
});
