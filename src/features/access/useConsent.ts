import { useEffect, useState } from 'react';

import { hasPrivacyPolicy } from '@/core/school/legal';

type Agreement =
  | { missing: string }
  /** `withPolicy` is false where a policy that the school may have was never shown. */
  | { missing?: undefined; withPolicy: boolean };

/** What the user agrees to before the school lets anybody in. */
export function useConsent(initially: boolean) {
  const [tyc, setTyc] = useState(initially);
  const [pyp, setPyp] = useState(initially);
  /** The school has a privacy policy, so that the user must accept it too; unknown until it says so. */
  const [privacy, setPrivacy] = useState<boolean>();
  const [asking, setAsking] = useState(false);

  useEffect(() => {
    void hasPrivacyPolicy().then((answer) => setPrivacy((known) => answer ?? known));
  }, []);

  const askAgain = async () => {
    setAsking(true);
    const answer = await hasPrivacyPolicy();
    setPrivacy((known) => answer ?? known);
    setAsking(false);
    return answer;
  };

  /** What the user has agreed to, or is told while a box is missing. */
  const agree = async (): Promise<Agreement> => {
    if (!tyc) return { missing: 'Debes aceptar los términos y condiciones' };
    const needed = privacy ?? (await askAgain());
    if (needed && !pyp) return { missing: 'Debes aceptar las políticas de privacidad' };
    // Some schools answer with an error because they have no policy: it must lock nobody out.
    return { withPolicy: needed !== undefined };
  };

  return { tyc, setTyc, pyp, setPyp, privacy: Boolean(privacy), asking, agree };
}

export type Consent = ReturnType<typeof useConsent>;
