/*
 * Puts together a list of sample activities from the school's present state: people by username,
 * items of the user's headquarter and the first two granted awards. Nothing is stored. The caller
 * compares each entry's `key` and `reported` with what the user has already seen, and removes both
 * before sending.
 */
import { idOf } from '../../people/people.ts';
import { personOf } from '../../tools/content.ts';
import type { Ask } from '../../tools/table.ts';

/** What members did lately, each with the key by which the app says that it was seen. */
export function activityOf(ask: Ask) {
  const { school } = ask;
  const person = (username: string) => personOf(school, idOf(school.accounts, username));
  const at = (items: { id: number; headquarters: number[]; title: string }[], index = 0) => {
    const here = items.filter(({ headquarters }) =>
      headquarters.includes(ask.headquarter?.id ?? 0),
    );
    // The index wraps round: index 1 of a single item gives 1 % 1 = 0, that item again. With no
    // items the remainder is NaN, so the result is undefined and the entry goes out without its
    // item.
    const item = here[index % here.length];
    return item && { id: item.id, title: item.title, name: item.title, instance: 1 };
  };
  // With fewer than two awards one or both are undefined; spreading that adds nothing, and the
  // reads below use `?.`.
  const [first, second] = school.grantedAwards.map(({ userbadge_id, award, user, author }) => ({
    userbadge_id,
    badge: { ...school.awards.find(({ id }) => id === award), userbadge_id },
    created_badge: [{ created_by: personOf(school, author) }],
    menu: [{ complement_title: 'el', singular_title: 'reconocimiento' }],
    user: personOf(school, user),
  }));

  // The person stands under a different name from kind to kind, such as `interactor`, `created_by`
  // or `user_sharing`.
  const entries = [
    {
      model: 'like',
      key: 'badges_interaction_like',
      interactor: person('beatriz.nunez'),
      pk: [first],
      menu: 'Reconocimientos',
    },
    {
      model: 'likes',
      key: 'news_interaction_like',
      user: person('camilo.ortiz'),
      new: at(school.news, 1),
      menu: 'Noticias',
    },
    // What was liked is gone.
    { model: 'likes', key: 'badges_interaction_like', interactor: person('ivan.molina'), pk: [] },
    {
      model: 'comment',
      key: 'event_interaction_comment',
      created_by: person('carolina.ibarra'),
      event: at(school.events),
    },
    {
      model: 'estados',
      key: 'perfil_status',
      id: school.statuses[0]?.id,
      user: person('beatriz.nunez'),
    },
    { model: 'badges', key: 'user_badges', ...second },
    {
      model: 'likes_badges',
      key: 'badges_interaction_like',
      user: person('diana.salazar'),
      user_badge: first,
    },
    {
      model: 'share',
      key: 'album_interaction_shares',
      user_sharing: person('felipe.arango'),
      album: at(school.albums),
    },
    {
      model: 'comment_badges',
      key: 'badges_interaction_comment',
      comment_user: person('ernesto.rojas'),
      pk: [second],
    },
    {
      model: 'save',
      key: 'coffeeshop_interaction_save',
      interactor: person('gloria.henao'),
      pk: [{ ...at(school.coffeeshops), model: 'coffeeshop' }],
    },
  ];
  return entries.map((entry, index) => {
    // The newest status keeps its own id, and the others count by position: the first is 8101.
    // Reordering the entries changes their ids, so marks already made would fit other entries. A
    // newly posted status brings a new id and so shows up as unseen.
    const id = entry.id ?? 8101 + index;
    return { ...entry, id, reported: entry.key === 'user_badges' ? second?.userbadge_id : id };
  });
}
