import type { Id, TimedResult } from '@/core/server/http';
import type { FailureEnvelope } from '@/core/server/request';
import { signInFailure } from '@/core/session/signInFailure';
import { LoginStrings } from '@/core/strings';

interface RefusalBody {
  non_field_errors?: string[];
  message?: string;
}

const DISABLED = 'Cuenta de usuario está deshabilitada.';

type Refusal = FailureEnvelope | { status: 'late' };

/** The server's own words about a refused sign-in, when it answered at all. */
function refusalBody(refusal: Refusal): RefusalBody {
  const result = 'error' in refusal ? (refusal.error as TimedResult) : undefined;
  return ((result?.isError && result.error.response?.data) || {}) as RefusalBody;
}

/** What the user is told when the server refuses the sign-in; some schools have their own words. */
export function refusalMessage(
  refusal: Refusal,
  school: Id | null,
  variant: 'default' | 'azure' = 'default',
): { title: string; message?: string } {
  const title = LoginStrings.LOGIN_ALERT_TITLE;
  const general = { title, message: signInFailure(refusal) };
  const { non_field_errors: [reason] = [], message } = refusalBody(refusal);
  if (reason === DISABLED)
    return Number(school) === 164
      ? {
          title: 'Atención',
          message:
            'Debes comunicarte con la administración de Brevanta para ingresar a la aplicación',
        }
      : general;
  if (Number(school) === 175) return { title, message: reason };
  if (Number(school) === 35 && variant === 'azure' && message) return { title, message };
  return general;
}
