import type { BadgeCounter } from '../../people/people.ts';
import { everybody, type Permissions, staff } from '../../people/permissions.ts';
import { personOf } from '../../tools/content.ts';
import { type Answers, headquarter, json } from '../../tools/table.ts';

export const counters: BadgeCounter[] = [{ model: 'chats_messages', instance: null, dcount: 4 }];

export const permissions: Permissions = {
  can_create_chat_group: everybody,
  can_create_diffusion: staff,
  can_delete_chat_group: ['rector'],
  can_delete_message_chat_group: ['rector'],
  can_download_image_chat: everybody,
  can_download_video_chat: everybody,
};

export const answers: Answers = {
  'POST /es/api/v1/chats/getChat/': headquarter(json('user'), ({ school, user, json: body }) => {
    const other = personOf(school, Number(body.user));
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
