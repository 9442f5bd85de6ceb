import { useEffect, useState } from 'react';

import { getPrivacyPolicy } from '@/core/school/legal';

/** What the user agrees to before the school lets anybody in. */
export function useConsent(initially: boolean) {
  const [tyc, setTyc] = useState(initially);
  const [pyp, setPyp] = useState(initially);
  /** The school has a privacy policy, so that the user must accept it too. */
  const [privacy, setPrivacy] = useState(false);

  useEffect(() => {
    void getPrivacyPolicy().then(({ isError }) => setPrivacy(!isError));
  }, []);

  /** What the user is told while a box is missing. */
  const missing = () => {
    if (!tyc) return 'Debes aceptar los términos y condiciones';
    return privacy && !pyp ? 'Debes aceptar las políticas de privacidad' : null;
  };

  return { tyc, setTyc, pyp, setPyp, privacy, missing };
}

export type Consent = ReturnType<typeof useConsent>;
