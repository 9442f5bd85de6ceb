import { useMemo } from 'react';

import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';

import type { Model } from './items';
import * as TimelineActions from './requests';

/** What the modules are called until the server has answered. */
const usual = {
  [R.NEWS]: { key: '', name_plural: 'Noticias', name_singular: 'Noticia' },
  [R.EVENTS]: { key: '', name_plural: 'Eventos', name_singular: 'Evento' },
  [R.COFFEESHOPS]: {
    key: '',
    name_plural: 'Cafeteria',
    name_singular: 'Cafeteria',
    complement_title: 'La',
  },
  [R.GALLERY]: { key: '', name_plural: 'Galeria', name_singular: 'Albun' },
  [R.WORKOFFERS]: { key: '', name_plural: 'Clasificados', name_singular: 'Clasificado' },
};

/** The names of a module of which the home shows something, whatever instance is the current one. */
function useNamesOf(module: keyof typeof usual): ModuleDisplayName {
  const names = useModuleNames(module, null);
  return names.name_plural ? names : usual[module];
}

/** What the school calls the kinds of publications among the recent ones. */
export const useNamesOfRecents = () => ({
  news: useNamesOf(R.NEWS),
  event: useNamesOf(R.EVENTS),
  album: useNamesOf(R.GALLERY),
  workoffer: useNamesOf(R.WORKOFFERS),
  coffeeshop: useNamesOf(R.COFFEESHOPS),
});

/** What the school calls the kinds of publications on the timeline. */
export function useNames(): Record<Model, ModuleDisplayName> {
  const news = useNamesOf(R.NEWS);
  const event = useNamesOf(R.EVENTS);
  const coffeeshop = useNamesOf(R.COFFEESHOPS);
  const { getGalleryName } = useActions(TimelineActions);
  const gallery = useAnswer(getGalleryName).data?.gallery || usual[R.GALLERY].name_plural;
  return useMemo(
    () => ({
      news,
      event,
      coffeeshop,
      album: { key: '', name_plural: gallery, name_singular: gallery },
    }),
    [news, event, coffeeshop, gallery],
  );
}
