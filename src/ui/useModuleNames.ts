import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/actions';
import { sameId } from '@/core/lists';
import { RouteNames } from '@/core/routeNames';
import type { MenuItem, ModuleDisplayName } from '@/core/school/types';
import { currentInstance, instanceOrNone } from '@/core/session/instances';
import type { ModuleInstance } from '@/core/session/types';
import type { CoreState } from '@/core/store';

import { useAnswer } from './useLoad';

const noNames = { key: '', name_plural: '', name_singular: '', complement_title: '' };

/**
 * What the school calls a module, asked of the server whenever a screen opens; empty until the
 * answer comes. `instance` is the one that a page was opened with; a module's own screens leave it
 * out.
 */
export function useModuleNames(key_module: string, instance?: ModuleInstance): ModuleDisplayName {
  const { getModuleNames } = useActions();
  const current = useSelector(({ user }: CoreState) => currentInstance(user, key_module));
  const asked = instanceOrNone(instance === undefined ? current : instance);
  const ask = useCallback(
    () => getModuleNames(key_module, asked),
    [asked, getModuleNames, key_module],
  );
  return useAnswer(ask).data?.data ?? noNames;
}

/** The names of modules that a school's menu may lack. */
const usualNames: Record<string, ModuleDisplayName> = {
  [RouteNames.GALLERY]: { key: RouteNames.GALLERY, name_plural: 'Albumes', name_singular: 'Album' },
  [RouteNames.CERTIFICATES]: {
    key: RouteNames.CERTIFICATES,
    name_plural: 'Certificados Laborales',
    name_singular: 'Certificado Laboral',
  },
};

/** What the school calls a module, as its side menu has it. */
export function useMenuNames(route: string): ModuleDisplayName {
  const item = useSelector(({ menu_availables, user }: CoreState) => {
    const instance = currentInstance(user, route);
    const isCurrent = (one: MenuItem) =>
      instance === undefined || sameId(instanceOrNone(one.instance) ?? '', instance ?? '');
    return menu_availables.find((one) => one.route === route && isCurrent(one));
  });
  if (!item) return usualNames[route] ?? noNames;
  return { key: route, name_plural: item.title ?? '', name_singular: item.singular_title ?? '' };
}
