/*
 * Offers a switch for each kind of online meeting that the profile, the permissions and the
 * school's settings allow. The switches keep no state of their own: a press reports the change
 * through `onChange`, and the new value comes back in `meetings`. Where a row is visible but
 * something needed for it is lacking, the press shows an alert that points to support.
 */
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { AppConstants, EventPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { PillButton } from '@/ui/base/PillButton';
import { useMay } from '@/ui/hooks/useMay';
import { SwitchRow } from '@/ui/publishing/SwitchRow';

import * as EventsActions from '../requests';
import type { EventRecord } from '../requests';

type Meetings = Pick<EventRecord, 'zoom_meeting' | 'password_zoom' | 'meet_google' | 'meet_teams'>;

interface Props {
  /** The module's plural name. */
  name_plural: string;
  meetings: Meetings;
  /**
   * Receives just the key that changed, so the owner has to merge it into the rest.
   */
  onChange: (change: Partial<Meetings>) => void;
}

const { can_add_events_teams } = AppConstants.PERMISSIONS_GLOBAL;

/** The online meetings that the server arranges, as far as the school and the author have them. */
export function MeetingSwitches({ name_plural, meetings, onChange }: Props) {
  // The two flags work differently: without `can_zoom` the Zoom row is absent, whereas without
  // `can_meet` the Meet row stays and its press leads to the alert.
  const { can_zoom, can_meet } = useSelector(({ user }: CoreState) => user.profile);
  const school = useSelector((state: CoreState) => state.school);
  const mayMeet = useMay(EventPermissions.CAN_CREATE_GOOGLE_MEET);
  const mayUseTeams = useMay(can_add_events_teams);
  const { refreshTeamsToken } = useActions(EventsActions);

  const toggle = (meeting: keyof Meetings) => onChange({ [meeting]: !meetings[meeting] });
  const askSupport = () =>
    showAlert(name_plural, 'Debes solicitar esta funcionalidad a traves de soporte tecnico');

  const toggleTeams = () => {
    const { tenant_teams, client_id_app_teams, client_secret_teams } = school;
    // All three settings and the permission are needed. The row itself appears with the secret or
    // the permission alone, so a press can end here.
    if (!(tenant_teams && client_id_app_teams && client_secret_teams && mayUseTeams))
      return askSupport();
    toggle('meet_teams');
    // `meetings` still holds the value from before the toggle, so a false `meet_teams` below means
    // that Teams is being switched on. Switching it off refreshes no token.
    const hasAccess = school.token_teams && school.refresh_token_teams;
    if (hasAccess && !meetings.meet_teams) void refreshTeamsToken();
  };
  // Signing in needs the address that the school has set up.
  const signIn = () =>
    school.url_response_teams ? navigateTo(RouteNames.EVENTS_LOGIN_TEAMS) : askSupport();

  return (
    <>
      {can_zoom && (
        <SwitchRow
          text="Reunión Zoom"
          on={meetings.zoom_meeting}
          onPress={() => toggle('zoom_meeting')}
        />
      )}
      {meetings.zoom_meeting && (
        <SwitchRow
          text="Contraseña Zoom"
          on={meetings.password_zoom}
          onPress={() => toggle('password_zoom')}
        />
      )}
      {mayMeet && (
        <SwitchRow
          text="Reunión meet"
          on={meetings.meet_google}
          onPress={() => (can_meet ? toggle('meet_google') : askSupport())}
        />
      )}
      {(school.client_secret_teams || mayUseTeams) && (
        <SwitchRow text="Reunión teams" on={meetings.meet_teams} onPress={toggleTeams} />
      )}
      {meetings.meet_teams && !school.token_teams && (
        <PillButton
          label="Iniciar sesión con la cuenta de hotmail para obtener acceso"
          onPress={signIn}
          style={{ marginHorizontal: 0, paddingHorizontal: 20 }}
        />
      )}
    </>
  );
}
