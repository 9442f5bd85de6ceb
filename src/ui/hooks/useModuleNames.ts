import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { RouteNames } from '@/core/navigation/routeNames';
import type { MenuItem, ModuleDisplayName } from '@/core/school/types';
import { currentInstance, instanceOrNone, sameInstance } from '@/core/session/instances';
import type { ModuleInstance } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';

import { nothingAsked, useAnswer } from './useLoad';

const noNames = { key: '', name_plural: '', name_singular: '', complement_title: '' };

/** As `useModuleNames`, as long as they are wanted. */
function useAskedNames(key_module: string, wanted: boolean, instance?: ModuleInstance) {
  const { getModuleNames } = useActions();
  const current = useSelector(({ user }: CoreState) => currentInstance(user, key_module));
  const asked = instanceOrNone(instance === undefined ? current : instance);
  const ask = useCallback(
    () => getModuleNames(key_module, asked),
    [asked, getModuleNames, key_module],
  );
  return useAnswer(wanted ? ask : nothingAsked).data ?? noNames;
}

/**
 * What the school calls a module, asked of the server whenever a screen opens; empty until the
 * answer comes. `instance` is the one that a page was opened with; a module's own screens leave it
 * out.
 */
export const useModuleNames = (key_module: string, instance?: ModuleInstance): ModuleDisplayName =>
  useAskedNames(key_module, true, instance);

/** The names of modules that a school's menu may lack. */
const usualNames: Record<string, ModuleDisplayName> = {
  [RouteNames.GALLERY]: { key: RouteNames.GALLERY, name_plural: 'Albumes', name_singular: 'Album' },
  [RouteNames.AWARDS]: {
    key: RouteNames.AWARDS,
    name_plural: 'Insignias',
    name_singular: 'Insignia',
  },
  [RouteNames.CERTIFICATES]: {
    key: RouteNames.CERTIFICATES,
    name_plural: 'Certificados Laborales',
    name_singular: 'Certificado Laboral',
  },
};

/**
 * What the school calls a module, as its side menu has it. `chosen` is the module whose instance
 * counts, if not its own.
 */
export function useMenuNames(route: string, chosen = route): ModuleDisplayName {
  const item = useSelector(({ menu_availables, user }: CoreState) => {
    const instance = currentInstance(user, chosen);
    const isCurrent = (one: MenuItem) =>
      instance === undefined || sameInstance(one.instance, instance);
    return menu_availables.find((one) => one.route === route && isCurrent(one));
  });
  if (!item) return usualNames[route] ?? noNames;
  return { key: route, name_plural: item.title ?? '', name_singular: item.singular_title ?? '' };
}

/**
 * The names of a module that the side menu may lack: those of another one can do then, else the
 * server is asked.
 */
export function useBoardNames(route: string, other = route): ModuleDisplayName {
  const names = [useMenuNames(route), useMenuNames(other, route)].find(({ key }) => key);
  const asked = useAskedNames(route, !names);
  return names ?? asked;
}
