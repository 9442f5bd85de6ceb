/*
 * Opens, likes and highlights publications by looking up the model in a table of steps, one for
 * each kind. Opening sets the instance where the kind needs one and navigates without waiting for
 * the server. Liking and highlighting wait for the answer and hand it to `succeeded` with the
 * school's name for the kind.
 */
import { succeeded } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames as R } from '@/core/navigation/routeNames';
import type { ModuleDisplayName } from '@/core/school/types';
import type { Id } from '@/core/server/http';
import { instanceNumber } from '@/core/session/instances';
import type { ModuleInstance } from '@/core/session/types';
import { useActions } from '@/core/store/actions';

/**
 * The tables typed or indexed by this need an entry for each kind, so a new one does not compile
 * until it has its steps.
 */
type AnyModel = 'news' | 'event' | 'album' | 'workoffer' | 'coffeeshop';

interface Item<Model> {
  id: Id;
  model: Model;
  instance?: ModuleInstance;
}

interface Opening {
  /** Begins with a new comment. */
  set_to_comments?: boolean;
  /** Runs when the user has changed the item there. */
  reload_index?: () => void;
  /** Runs when the server knows that the user has seen an album; the others tell it themselves. */
  onSeen?: () => void;
}

/** What can be done with publications of any kind. Each step tells whether the server took it. */
export function usePublications<Model extends AnyModel>(names: Record<Model, ModuleDisplayName>) {
  const actions = useActions();

  // Runs beside the navigation. If the server refuses, `onSeen` is not called and the album stays
  // unseen for the caller.
  const seeAlbum = async (id: Id, onSeen?: () => void) => {
    const { status } = await actions.postInteractionSocialGallery(id, 'VIEWED');
    if (status === 'success') onSeen?.();
  };

  return {
    // `onSeen` is taken out first, so that it does not travel with the route parameters.
    open: ({ id, model, instance }: Item<Model>, { onSeen, ...params }: Opening) => {
      const { set_to_comments, reload_index } = params;
      const open: Record<AnyModel, () => void> = {
        news: () => {
          // Comes before the navigation, so that the detail screen finds the instance of this item
          // in the store.
          actions.setNewsInstance(instanceNumber(instance));
          navigateTo(R.NEWS_DETAIL, { new_id: id, ...params });
        },
        // This screen takes the wish to comment under another name, so the parameters cannot
        // simply be passed on.
        event: () =>
          navigateTo(R.EVENTS_DETAIL, {
            event_id: id,
            go_to_comment: set_to_comments,
            reload_index,
          }),
        album: () => {
          void seeAlbum(id, onSeen);
          navigateTo(R.GALLERY_ALBUM_INTERNAL, { id, ...params });
        },
        workoffer: () => {
          actions.setWorkOffersInstance(instanceNumber(instance));
          navigateTo(R.WORKOFFERS_DETAIL, { id, set_to_comments });
        },
        coffeeshop: () => {
          actions.setCoffeeshopInstance(instanceNumber(instance));
          navigateTo(R.COFFEESHOPS_DETAIL, { id, ...params });
        },
      };
      open[model]();
    },

    // The intersection keeps events and classifieds out, which have no like step. `wanted` is the
    // state to reach, not a toggle.
    like: async (model: Model & ('news' | 'album' | 'coffeeshop'), id: Id, wanted: boolean) => {
      const like = {
        news: actions.likeNews,
        album: actions.likeAlbum,
        coffeeshop: actions.likeCoffeeShops,
      };
      return succeeded(await like[model](id, wanted), names[model].name_plural);
    },

    highlight: async ({ id, model }: Item<Model>) => {
      const mark = {
        news: actions.postInteractionSocialNews,
        event: actions.postInteractionSocialEvents,
        album: actions.postInteractionSocialGallery,
        workoffer: actions.postInteractionSocialWorkOffer,
        coffeeshop: actions.postInteractionSocialCoffeshops,
      };
      const answer = await mark[model](id, 'HIGHLIGHTED');
      // Callers tell a refusal by `undefined`; otherwise they get the data, from which the new
      // mark is read.
      return succeeded(answer, names[model].name_plural) ? answer.data : undefined;
    },
  };
}
