/**
 * Holds the fixed Spanish wording of buttons, alerts and notices, beside two lower-case English
 * words, `fail` and `success`. Both objects are `as const`: each entry has its own literal as its
 * type and assigning to one does not compile, though nothing freezes them at run time.
 */
export const GLOBAL_STRS = {
  LOGIN_BUTTON: 'CONECTA',
  FAIL: 'fail',
  SUCCESS: 'success',
  SERVER_ERROR: 'Lo sentimos el servidor se ha desconectado',
  CLOSE: 'Cerrar',
  EXPIRED: 'Tu sesión ha expirado. Inicia sesión de nuevo para continuar.',
  UNSENT: 'Lo que no hayas enviado se perderá.',
  SIGN_IN: 'Iniciar sesión',
  UNSURE:
    'No ha llegado la respuesta del colegio. Puede que ya se haya guardado: revísalo antes de enviarlo otra vez.',
  RESEMBLES: 'Parece que el colegio ya lo tiene. ¿Quieres enviarlo de todas formas?',
  UNCHECKED:
    'No hemos podido comprobar si el colegio ya lo tiene. ¿Quieres enviarlo de todas formas?',
  UNSURE_FILES:
    'De algunos archivos no llegó la respuesta del colegio y pueden estar ya guardados. ¿Quieres enviarlos otra vez?',
  NO_DATA: 'No hay contenido disponible',
  FORGET: '¿Has olvidado tu contraseña?',
  RECOVER: 'RESTABLECER',
  ACCEPT_TERMS: 'Acepto los términos y condiciones',
  REGISTER: 'REGÍSTRATE',
} as const;

/**
 * The failure text says "y/o", so it does not tell which of the two was wrong.
 */
export const LoginStrings = {
  LOGIN_ALERT_TITLE: 'Inicio de sesión',
  LOGIN_ALERT_FAIL: 'Usuario y/o contraseña incorrectos.',
  ERROR_MSG: 'Ha ocurrido un error, vuelve a intentarlo',
} as const;
