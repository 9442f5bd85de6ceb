import { MomentField } from './MomentField';
import { PublishPage } from './PublishPage';
import type { Schedule } from './useSchedule';
import type { Sending } from './useSending';

interface Props {
  /** The state, from `useSchedule`. */
  schedule: Schedule;
  label?: string;
  /** The author may not choose another moment. */
  fixed?: boolean;
  /** The pickers open at the present moment, not at the chosen one. */
  picksFromNow?: boolean;
  /** How the publication is sent, from `useSending`. */
  sending: Sending;
}

/** The last step of a publication: the author decides when it appears, and sends it. */
export const PublishStep = ({ schedule, picksFromNow, ...page }: Props) => (
  <PublishPage {...page} choice={schedule}>
    <MomentField
      moment={schedule.moment}
      onPickDay={schedule.setDay}
      onPickTime={schedule.setTime}
      picksFromNow={picksFromNow}
    />
  </PublishPage>
);
