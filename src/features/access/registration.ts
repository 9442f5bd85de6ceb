/*
 * Holds the blank sign-up form and the check that names one mistake at a time, or gives null when
 * it finds none.
 */
import type { RegistrationForm } from '@/core/session/requests';

export interface Registration extends RegistrationForm {
  password_confirm: string;
}

export const emptyRegistration: Registration = {
  first_name: '',
  last_name: '',
  email: '',
  password: '',
  password_confirm: '',
  is_user_zunda: false,
  username_zunda: '',
  password_user_zunda: '',
};

/** The first thing that is missing or wrong in the form. */
export function mistakeIn(form: Registration) {
  if (!form.email) return 'Usuario es requerido';
  if (!form.first_name) return 'Nombres es requerido';
  if (!form.last_name) return 'Apellidos es requerido';
  if (!form.password) return 'Debe escribir una contraseña';
  // Reached only with a password present, so two empty ones do not pass as a match.
  return form.password === form.password_confirm ? null : 'Las contraseñas no coinciden';
}
