/*
 * Renders a vote of the list with its title, closing date and a button for what is open to the
 * user. The rules decide from the vote's times and the user's permissions which button appears.
 * Each button passes the whole vote to its screen, so the ballot can open without asking for it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { VotePermissions } from '@/core/constants';
import { dateText } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { useMay } from '@/ui/hooks/useMay';

import type { Vote } from '../requests';
import { awaitsVote, ballotLabel, showsResults } from '../rules';

const { CAN_VIEW_RESULTS_VOTE, CAN_VIEW_RESULTS_VOTE_SPECIAL, CAN_VOTE_INVITATE } = VotePermissions;

/** An election in the list, with what the user can do about it now. */
export function VoteRow({ vote }: { vote: Vote }) {
  const userId = useSelector(({ user }: CoreState) => user.profile.id);
  // The permission is chosen in the argument instead of branching around the hook, so useMay runs
  // in the same order in every render.
  const maySeeResults = useMay(
    vote.special_permission ? CAN_VIEW_RESULTS_VOTE_SPECIAL : CAN_VIEW_RESULTS_VOTE,
  );
  // Undefined hides the button. A voter who has voted already gets 'Invitado' with the permission
  // for guests, otherwise nothing.
  const ballot = ballotLabel(vote, useMay(CAN_VOTE_INVITATE));
  // Results need the closing time to be past and a ballot needs it not to be, so a row offers one
  // or the other. With voting closed yesterday and results until tomorrow, anyone with the
  // permission sees them; after that just the author, who needs the permission too.
  const hasResults = maySeeResults && showsResults(vote, userId);
  // The brackets make dayjs print 'de' as it stands instead of reading its letters as a format. An
  // empty result leaves out the line below.
  const until = dateText(vote.vote_available_until, 'DD MMMM [de] YYYY');

  // The count is compared with undefined, so a vote with none still says '0 Candidatos'.
  return (
    <View style={styles.row}>
      <View style={[styles.tile, awaitsVote(vote) && { backgroundColor: ThemeColors.green }]}>
        <FontAwesome name="check" size={22} color={ThemeColors.white} />
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>{vote.title}</Text>
        {vote.number_candidates !== undefined && (
          <Text style={styles.text}>{vote.number_candidates} Candidatos</Text>
        )}
        {until !== '' && <Text style={styles.text}>Disponible hasta {until}</Text>}
        {(hasResults || ballot) && (
          <View style={styles.buttons}>
            <View style={GlobalStyles.container}>
              {hasResults && (
                <PillButton
                  outlined
                  label="Resultados"
                  onPress={() => navigateTo(RouteNames.VOTES_RESULTS, { vote })}
                  style={styles.button}
                />
              )}
            </View>
            <View style={GlobalStyles.container}>
              {ballot && (
                <PillButton
                  label={ballot}
                  onPress={() => navigateTo(RouteNames.VOTES_REGISTER_VOTE, { vote })}
                  style={styles.button}
                />
              )}
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 };

/**
 * The title spreads text first, so that its own size and color win over the shared ones.
 */
const styles = StyleSheet.create({
  row: {
    ...GlobalStyles.hr_xs,
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 15,
    paddingVertical: 15,
  },
  tile: {
    ...GlobalStyles.xy_center,
    width: 44,
    height: 44,
    borderRadius: 5,
    backgroundColor: ThemeColors.grayDark7,
  },
  words: { flex: 1, minWidth: 0, gap: 4 },
  title: {
    ...text,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.accent,
  },
  text,
  buttons: { flexDirection: 'row', gap: 10, marginTop: 8 },
  button: { marginHorizontal: 0 },
});
