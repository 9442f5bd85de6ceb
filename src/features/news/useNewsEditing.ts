import { confirm, showAlert, succeeded } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { useBusy } from '@/ui/hooks/useBusy';
import { useStillHere } from '@/ui/hooks/useStillHere';

import * as NewsActions from './requests';
import type { OpenNews } from './slice';

// Lets the user see the question close; the result comes wherever the user has gone meanwhile.
const CLOSING = 1000;

/** What those who may change a news item can do with it, once it is there. */
export function useNewsEditing(item: OpenNews, names: ModuleDisplayName, onDeleted: () => void) {
  const isStillHere = useStillHere();
  const { deleteNews } = useActions(NewsActions);
  const { id } = item;
  const { name_plural, name_singular } = names;

  const [deleting, remove] = useBusy(async (id: Id) => {
    const answer = await deleteNews(id);
    const leave = () => {
      if (isStillHere()) onDeleted();
    };
    setTimeout(() => {
      if (succeeded(answer, name_plural, `No se ha podido eliminar la ${name_singular}`))
        showAlert(name_plural, `La ${name_singular} se ha eliminado con exito`, leave);
    }, CLOSING);
  });

  if (id === undefined) return { deleting, options: [] };
  const options = [
    {
      title: 'Editar',
      onPress: () => navigateTo(RouteNames.NEWS_CREATE, { newobject: { ...item, id } }),
    },
    {
      title: 'Eliminar',
      onPress: () =>
        confirm('Media', '¿Esta seguro que desea eliminar este contenido?', () => void remove(id)),
    },
  ];
  return { deleting, options };
}
