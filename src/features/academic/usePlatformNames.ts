/*
 * Looks up the school's singular and plural names for the academic module, and replaces each one
 * that is missing or empty.
 */
import { RouteNames } from '@/core/navigation/routeNames';
import { useModuleNames } from '@/ui/hooks/useModuleNames';

const USUAL = 'Plataforma Educativa';

/** What the school calls the academic platform. */
export function usePlatformNames() {
  const { name_singular, name_plural } = useModuleNames(RouteNames.ZUNDA);
  return { name_singular: name_singular || USUAL, name_plural: name_plural || USUAL };
}
