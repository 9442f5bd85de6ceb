/*
 * Answers requests about chats as a whole: listing, searching, starting, editing, leaving,
 * removing and silencing them. A chat named by its id is looked up through place, which refuses
 * people who are not in it, or through administered, which also demands that the user created it.
 * Handlers then change the objects held in ask.school directly. Text and files go out through say
 * and write, other news through tell, and sentChat shapes a chat for the person who asks. A new
 * chat must be in school.chats before anything is written in it.
 */
import { profileOf } from '../../tools/accounts.ts';
import { absentOf, receiversOf, savedGroups } from '../../tools/audience.ts';
import { badgesOf } from '../../tools/profiles.ts';
import {
  type Answers,
  type Ask,
  created,
  Denial,
  form,
  found,
  headquarter,
  json,
  keep,
  nextId,
  page,
  token,
  tokenAnywhere,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import {
  attached,
  memberOf,
  messagesOf,
  namesIn,
  place,
  sentChat,
  singleChat,
  tell,
  unread,
  withChat,
  write,
} from './model.ts';
import { type Chat, newChat, newMember } from './seed.ts';

const base = '/es/api/v1/chats/';

/** A chat in which nobody has written yet comes before all others. */
const moment = (ask: Ask, chat: Chat) => messagesOf(ask, chat).at(-1)?.created_at ?? '9999';

/** The user's chats, those with the newest messages first. */
const own = (ask: Ask) =>
  ask.school.chats
    .filter((chat) => memberOf(chat, ask.user.profile.id)?.hidden === false)
    .sort((one, other) => moment(ask, other).localeCompare(moment(ask, one)));

/**
 * sentChat runs on the results that page gives back, not on the whole list, because it goes
 * through the school's messages more than once for each chat.
 */
const pageOfChats = (ask: Ask, chats: Chat[]) => {
  const { results, ...rest } = page(chats, ask.query);
  return { data: { ...rest, results: results.map((chat) => sentChat(ask, chat)) } };
};

/**
 * Both receiversOf and savedGroups take this shape, so the people chosen and the audience stored
 * with a group come from the same fields. The word "undefined" is cut from routes, so that it is
 * not read as a route.
 */
const audienceIn = ({ form: sent }: Ask) => ({
  users: sent.all('receiver'),
  globals: sent.text('globals'),
  groups: sent.text('groups'),
  routes: sent.text('routes').replace('undefined', ''),
  free: sent.text('groups_free_asociation'),
});

const audienceOf = (ask: Ask) => receiversOf(ask, audienceIn(ask));

/** Writes text and files, each file as a message of its own; nothing when there is neither. */
function say(ask: Ask, chat: Chat) {
  const body = ask.form.text('body');
  const files = attached(ask);
  if (files.length === 0 && !body) return;
  // Without files the single empty object still gives one pass, which writes the text alone. With
  // two files there are two messages, and both carry the same body.
  for (const file of files.length ? files : [{}]) write(ask, chat, { body, ...file });
}

/**
 * The form chooses one of four ways, tested in this order: write into an existing group, write to
 * each person separately, open single chats, or make a group. The first one returns before the
 * receivers are worked out, as it needs no audience.
 */
function begin(ask: Ask) {
  const { form: sent, school, user } = ask;
  if (sent.text('resend_message_to_group')) {
    const { chat } = place(ask, sent.text('group'));
    say(ask, chat);
    return created(sentChat(ask, chat));
  }
  const people = audienceOf(ask);
  const no_in_schedule = absentOf(ask.school, people);
  if (sent.text('diffusion') === 'true') {
    // singleChat reuses a conversation or adds one, so nobody gets a second chat with the same
    // person. All chats exist before the first message goes out, and sentChat runs last so that
    // the answer already shows the new message.
    const chats = people.map((id) => singleChat(ask, id).chat);
    chats.forEach((chat) => say(ask, chat));
    const results = chats.map((chat) => sentChat(ask, chat));
    return created({ is_diffusion: true, data: { results }, no_in_schedule });
  }
  if (sent.text('is_single_chat') === 'true') {
    const chats = people.map((id) => singleChat(ask, id));
    const begun = chats.filter(({ isNew }) => isNew);
    // Asking for several people succeeds as soon as one conversation is new; the denial comes when
    // all of them were there before.
    if (begun.length === 0)
      throw new Denial(400, 'The chat exists', { error_type: 'SINGLE_CHAT_ALREADY_EXIST' });
    // Only new conversations are announced, while the answer below lists old and new ones. One
    // chat is answered as an object with no_in_schedule, several as a bare array.
    begun.forEach(({ chat }) => tell(ask, chat, 'WS_NEW_GROUP', () => ({ id: chat.id })));
    const sent = chats.map(({ chat }) => sentChat(ask, chat));
    return created(sent.length > 1 ? sent : { ...sent[0], no_in_schedule });
  }
  const picture = sent.file('image');
  // newChat puts the creator first and drops duplicates, so a creator who is also among the
  // receivers is a member once. The saved groups are kept for the edit screen; who belongs to the
  // chat is decided by members.
  const chat = newChat(nextId(school.chats), user.profile.id, people, {
    name: sent.text('name'),
    single: false,
    image: picture ? keep(school, picture) : '',
    block_response: sent.text('block_response') === 'true',
    ...savedGroups(audienceIn(ask)),
  });
  // This has to come before say: write tells the members about each message through withChat,
  // which looks the chat up in school.chats by its id.
  school.chats.push(chat);
  if (sent.text('reserved_id')) found(school.occupations, sent.text('reserved_id')).chat = chat.id;
  say(ask, chat);
  tell(ask, chat, 'WS_NEW_GROUP', () => ({ id: chat.id }));
  return created({ ...sentChat(ask, chat), no_in_schedule });
}

/** A group's creator alone may change who is in it. */
function administered(ask: Ask, id: unknown) {
  // Someone outside the chat is refused by place with a 404; a member who did not create it gets
  // the 403.
  const { chat } = place(ask, id);
  if (chat.created_by !== ask.user.profile.id) throw new Denial(403, 'not your group');
  return chat;
}

function change(ask: Ask) {
  const chat = administered(ask, ask.params.id);
  const { form: sent, school } = ask;
  const picture = sent.file('image');
  chat.name = sent.text('name');
  // Without a new picture the old one stays, whereas the name is replaced on each change.
  if (picture) chat.image = keep(school, picture);
  // Editing adds people and removes nobody. Someone who has left is still in members, so memberOf
  // finds them and they are not added a second time.
  const joining = audienceOf(ask).filter((id) => !memberOf(chat, id));
  chat.members.push(...joining.map(newMember));
  // Only the people who join are told. tell reads no more than id and left, so fresh member
  // objects serve as well as those just pushed.
  tell(ask, { members: joining.map(newMember) }, 'WS_NEW_GROUP', () => ({ id: chat.id }));
  return sentChat(ask, chat);
}

/** One of a chat's people, with what the panel and the administration show of them. */
const participant = (ask: Ask, chat: Chat, { id, silenced }: Chat['members'][number]) => {
  const profile = profileOf(ask.school, id);
  return {
    ...profile,
    profile: { ...profile?.profile, location: profile?.profile.phone.replaceAll(' ', '') },
    is_creator: chat.created_by === id,
    menu_awards_enable: true,
    badges: badgesOf(ask.school, id),
    superuser: false,
    silenced,
  };
};

function participants(ask: Ask) {
  const { chat } = place(ask, ask.params.id);
  // The text filter runs before paging, so a search covers everybody still in the chat and not
  // just the five people of one page.
  const people = chat.members
    .filter(({ left }) => !left)
    .map((member) => participant(ask, chat, member))
    .filter(({ first_name, last_name, email }) =>
      matches(`${first_name} ${last_name} ${email}`, ask.query.text ?? ''),
    );
  return { data: page(people, ask.query, 5) };
}

function search(ask: Ask) {
  const { type, search: text = '' } = ask.query;
  const chats = own(ask);
  // Any type other than chat_message searches chats: chat_group_individual the single ones, by the
  // names of their people, and the rest the groups, by their own name.
  if (type !== 'chat_message') {
    const single = type === 'chat_group_individual';
    const found = chats.filter(
      (chat) => chat.single === single && matches(namesIn(chat, ask), text),
    );
    return pageOfChats(ask, found);
  }
  // Messages are searched only in chats from own, so those in a chat the user has hidden do not
  // turn up. They are stored oldest first, hence the reverse.
  const ids = chats.map(({ id }) => id);
  const found = ask.school.chatMessages
    .filter(({ chat, body }) => ids.includes(chat) && matches(body, text))
    .reverse();
  const { results, ...rest } = page(found, ask.query);
  return { data: { ...rest, results: results.map((message) => withChat(ask, message)) } };
}

export const groupAnswers: Answers = {
  [`GET ${base}groups/?page&filter?`]: headquarter((ask) => {
    const chats = own(ask);
    return pageOfChats(ask, ask.query.filter ? chats.filter((chat) => unread(ask, chat)) : chats);
  }),
  [`GET ${base}groups/:id/`]: headquarter((ask) => sentChat(ask, place(ask, ask.params.id).chat)),
  [`POST ${base}groups/`]: headquarter(
    form(
      'receiver*',
      'group?',
      'resend_message_to_group?',
      'globals?',
      'groups?',
      'routes?',
      'groups_free_asociation?',
      'name?',
      'diffusion?',
      'block_response?',
      'required_response?',
      'is_single_chat?',
      'required_response?',
      'forward_message?',
      'body',
      'document@*',
      'reserved_id?',
      'reply_message?',
      'document@*',
      'image@?',
    ),
    begin,
  ),
  [`PATCH ${base}groups/:id/`]: headquarter(
    form(
      'receiver*',
      'globals',
      'groups',
      'routes?',
      'groups_free_asociation?',
      'routes_transport?',
      'name',
      'document@?',
      'image@?',
    ),
    change,
  ),
  [`POST ${base}getChat/`]: headquarter(json('user'), (ask) =>
    sentChat(ask, singleChat(ask, Number(ask.json.user)).chat),
  ),
  [`POST ${base}leave_group/`]: headquarter(form('group_id'), (ask) => {
    const { chat, me } = place(ask, ask.form.text('group_id'));
    // The member stays in the list with a flag, so place still finds them and the history can be
    // read. unread then gives 0, tell skips them and posting is refused.
    me.left = true;
    return { group_id: chat.id };
  }),
  // A member takes a chat out of the own list, with the headquarter; a creator deletes it for all.
  [`POST ${base}remove_group/`]: tokenAnywhere(
    form('group_id', 'deleted_all?', 'delete_group?'),
    (ask) => {
      const { form: sent, school } = ask;
      const id = sent.text('group_id');
      if (sent.text('delete_group') === 'true') {
        // administered throws before anything is changed, so a member who is not the creator
        // cannot delete the chat for the others.
        const chat = administered(ask, id);
        school.chats = school.chats.filter((one) => one !== chat);
        return { group_id: chat.id };
      }
      const { chat, me } = place(ask, id);
      // This lasts until the next message, when write clears hidden for all members.
      me.hidden = true;
      return { group_id: chat.id };
    },
  ),
  [`POST ${base}silenced/`]: token(form('group'), (ask) => {
    const { me } = place(ask, ask.form.text('group'));
    // Despite the path, this flips muted, the user's own wish for no notifications. silenced,
    // which forbids writing, is set by the creator in silence_users_group.
    me.muted = !me.muted;
    return { value: me.muted };
  }),
  [`GET ${base}users/:id/?page?&text?`]: token(participants),
  [`POST ${base}remove_users_group/:id/`]: token(form('users*'), (ask) => {
    const chat = administered(ask, ask.params.id);
    // Form values are text and member ids are numbers; without the conversion includes would never
    // match.
    const leaving = ask.form.all('users').map(Number);
    // One mention of the creator stops the whole request, so the others named with them stay as
    // well.
    if (leaving.includes(chat.created_by)) return { message: 'the creator stays' };
    chat.members = chat.members.filter(({ id }) => !leaving.includes(id));
    return { message: 'ok' };
  }),
  [`POST ${base}silence_users_group/:id/`]: token(
    form('silence_users*', 'unsilence_users*', 'silence_all', 'unsilence_all'),
    (ask) => {
      const { form: sent, params } = ask;
      const chat = administered(ask, params.id);
      const silenced = sent.all('silence_users').map(Number);
      const freed = sent.all('unsilence_users').map(Number);
      // Later lines win, so a named person overrides the choice for all. With silence_all true and
      // 7 in unsilence_users, everybody is silenced except member 7.
      for (const member of chat.members) {
        if (sent.text('silence_all') === 'true') member.silenced = true;
        if (sent.text('unsilence_all') === 'true') member.silenced = false;
        if (silenced.includes(member.id)) member.silenced = true;
        if (freed.includes(member.id)) member.silenced = false;
      }
      return { status: 'success' };
    },
  ),
  [`GET ${base}search/?search&type&page`]: headquarter(search),
};
