/*
 * Answers the request for a one-to-one chat by building the conversation from the two people,
 * without storing anything.
 */
import { personOf } from '../content.ts';
import { type Answers, headquarter, json } from '../table.ts';

export const chats: Answers = {
  'POST /es/api/v1/chats/getChat/': headquarter(json('user'), ({ school, user, json: body }) => {
    const other = personOf(school, Number(body.user));
    // Sorting makes the id the same from either side: persons 12 and 7 get 7 * 1000 + 12 = 7012,
    // whoever asks.
    const [first = 0, second = 0] = [user.profile.id, other.id].sort((one, two) => one - two);
    return {
      // Both find the same conversation.
      id: first * 1000 + second,
      name: `${other.first_name} ${other.last_name}`,
      image: other.profile.avatar,
      is_single_chat: true,
      users: [personOf(school, user.profile.id), other],
      created_by: { id: first },
      last_message: '',
      pending_messages: 0,
      viewed: true,
    };
  }),
};
