import { useEffect, useState } from 'react';

import { hasPrivacyPolicy } from '@/core/school/legal';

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

  /** What the user is told while a box is missing. */
  const missing = async () => {
    if (!tyc) return 'Debes aceptar los términos y condiciones';
    const needed = privacy ?? (await askAgain());
    if (needed === undefined)
      return 'No se ha podido consultar la política de privacidad. Revisa tu conexión y vuelve a intentarlo.';
    return needed && !pyp ? 'Debes aceptar las políticas de privacidad' : null;
  };

  return { tyc, setTyc, pyp, setPyp, privacy: Boolean(privacy), asking, missing };
}

export type Consent = ReturnType<typeof useConsent>;
