import { type Answers, type Ask, form, found, headquarter, token } from '../../tools/table.ts';

import type { Popup } from './seed.ts';

const shown = '1';

export const seed = () => ({
  /** Pop-ups open by themselves, so the school has none until somebody adds them. */
  popups: [] as Popup[],
  /** How often a user has seen a pop-up, by "user popup". */
  popupViews: new Map<string, number>(),
});

const viewsOf = ({ school, user }: Ask, id: number) =>
  school.popupViews.get(`${user.profile.id} ${id}`) ?? 0;

export const answers: Answers = {
  'GET /es/api/v1/popups/list/': token((ask) =>
    ask.school.popups.map((popup) => ({
      ...popup,
      image: popup.image && ask.origin + popup.image,
      views: viewsOf(ask, popup.id),
    })),
  ),
  'GET /es/api/v1/popups/validate/list/head/:id/': headquarter((ask) => {
    const { id, impact } = found(ask.school.popups, ask.params.id);
    return { status: viewsOf(ask, id) < impact };
  }),
  'POST /es/api/v1/popups/action/': token(form('popup_id', 'action'), (ask) => {
    const { school, user, form: sent } = ask;
    const { id } = found(school.popups, sent.text('popup_id'));
    if (sent.text('action') === shown) {
      school.popupViews.set(`${user.profile.id} ${id}`, viewsOf(ask, id) + 1);
    }
    return { status: 'success' };
  }),
};
