import { recordOf } from '@/core/server/answers';
import { ZUNDA_API_BASE } from '@/core/server/config';
import { TimedApiClient } from '@/core/server/http';
import { hasLeft, taken } from '@/core/server/request';
import { sessionOf } from '@/core/session/slice';
import type { Step } from '@/core/store/store';

import { setChildrens, setTeacherZunda } from './requests';
import type { SignInAnswer } from './types';

const REFUSED = 500;

/**
 * Signs the user in to the academic platform with the account that the profile holds, and keeps who
 * that is there. No other host may see these credentials, nor the school's token the platform.
 */
export const signInToPlatform =
  (): Step<Promise<'success' | 'refused' | 'fail'>> => async (dispatch, getState) => {
    const session = sessionOf(getState());
    const { username_zunda = '', password_user_zunda = '' } = getState().user.profile;
    const credentials = { Usuario: username_zunda, Clave: password_user_zunda };
    const address = `${ZUNDA_API_BASE}/api/Security/Autenticar`;
    const answer = taken(
      await TimedApiClient.postOri(address, credentials),
      recordOf<SignInAnswer>,
    );
    if (hasLeft(session, sessionOf(getState()))) return 'fail';
    if (answer.status === 'fail')
      return answer.error.response?.status === REFUSED ? 'refused' : 'fail';
    const person = answer.data;
    if (!person?.NombreCompletoUsuario && !person?.NombreColegio) return 'fail';
    dispatch(
      setTeacherZunda({
        nombre: person.NombreCompletoUsuario,
        colegio: person.NombreColegio,
        CodigoUsuario: person.CodigoUsuario,
        CantidadDecimal: person.ConfiguracionesNumericas?.CantidadDecimal,
        paymentGateway: person.pasarelaPago,
      }),
    );
    if (Array.isArray(person.EstudiantesACargo)) dispatch(setChildrens(person.EstudiantesACargo));
    return 'success';
  };
