import type { Role } from './session/types';

/** The server's own roles; a role that the school made is shown by its name. */
const RoleTranslations: Record<string, string> = {
  student: 'estudiante',
  egresado: 'egresado',
  rector: 'rector',
  teacher: 'profesor',
  parent: 'padre',
  transport: 'transporte',
};

export const roleNames = (roles: Role[] = []) =>
  roles.map(({ name }) => RoleTranslations[name] ?? name);

export const rolesText = (roles?: Role[]) => roleNames(roles).join(', ');
