/*
 * Sends the school's popups with the user's own view counts, tells whether one may still be shown,
 * and counts the views.
 */
import { type Answers, form, found, headquarter, token } from '../table.ts';

const shown = '1';

export const popups: Answers = {
  'GET /es/api/v1/popups/list/': token(({ school, user, origin }) =>
    school.popups.map((popup) => ({
      ...popup,
      image: popup.image && origin + popup.image,
      views: user.popupViews[popup.id] ?? 0,
    })),
  ),
  'GET /es/api/v1/popups/validate/list/head/:id/': headquarter(({ school, user, params }) => {
    const { id, impact } = found(school.popups, params.id);
    // With an impact of 3, two views give true and the third view turns it to false.
    return { status: (user.popupViews[id] ?? 0) < impact };
  }),
  'POST /es/api/v1/popups/action/': token(
    form('popup_id', 'action'),
    ({ school, user, form: sent }) => {
      const { id } = found(school.popups, sent.text('popup_id'));
      // Other actions succeed too, but leave the count alone.
      if (sent.text('action') === shown) user.popupViews[id] = (user.popupViews[id] ?? 0) + 1;
      return { status: 'success' };
    },
  ),
};
