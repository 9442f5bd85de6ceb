import type { Id, TimedResult } from '@/core/http';
import type { FailureEnvelope } from '@/core/request';
import { LoginStrings } from '@/core/strings';

interface RefusalBody {
  non_field_errors?: string[];
  message?: string;
}

const DISABLED = 'Cuenta de usuario está deshabilitada.';

/** The server's own words about a refused sign-in, when it answered at all. */
export function refusalBody(envelope: FailureEnvelope | { status: 'late' }): RefusalBody {
  const result = 'error' in envelope ? (envelope.error as TimedResult) : undefined;
  return ((result?.isError && result.error.response?.data) || {}) as RefusalBody;
}

/** What the user is told when the server refuses the credentials; some schools have their own words. */
export function refusalMessage(envelope: FailureEnvelope | { status: 'late' }, school: Id | null) {
  const title: string = LoginStrings.LOGIN_ALERT_TITLE;
  const [reason] = refusalBody(envelope).non_field_errors ?? [];
  if (reason === DISABLED && Number(school) === 164)
    return {
      title: 'Atención',
      message: 'Debes comunicarte con la administración de Brevanta para ingresar a la aplicación',
    };
  if (reason !== DISABLED && Number(school) === 175) return { title, message: reason };
  return { title, message: LoginStrings.LOGIN_ALERT_FAIL };
}
