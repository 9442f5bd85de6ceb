/*
 * Joins the consent state held by the caller to one or two rows. The terms are opened by the
 * caller, the privacy policy from here.
 */
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { GLOBAL_STRS } from '@/core/strings';

import type { Consent } from '../useConsent';

import { ConsentRow } from './ConsentRow';

const POLICY_TEXT =
  'Declaro que he leído y estoy de acuerdo con la política de privacidad y el tratamiento de mis datos personales';

interface Props {
  consent: Consent;
  onReadTerms: () => void;
  /**
   * Without it the second row is left out and nothing here can set pyp, so the caller must not
   * wait for that consent.
   */
  showsPolicy: boolean;
  onWhite?: boolean;
}

/** The boxes for the school's terms and for its privacy policy. */
export const ConsentRows = ({ consent, onReadTerms, showsPolicy, onWhite }: Props) => (
  <>
    <ConsentRow
      text={GLOBAL_STRS.ACCEPT_TERMS}
      checked={consent.tyc}
      onChange={consent.setTyc}
      onRead={onReadTerms}
      onWhite={onWhite}
    />
    {showsPolicy && (
      <ConsentRow
        text={POLICY_TEXT}
        checked={consent.pyp}
        onChange={consent.setPyp}
        onRead={() =>
          navigateTo(RouteNames.TERMS_AND_CONDITIONS, {
            pyp: true,
            // Handed along with the route, so that agreeing on the opened screen ticks the box
            // here. It can only tick, not clear.
            accept_pyp: () => consent.setPyp(true),
          })
        }
        onWhite={onWhite}
      />
    )}
  </>
);
