/*
 * Collects what a new chat needs and sends it in one go. The route's flags choose between a chat
 * with one person, a message to many and, when neither is set, a group. Each sending first passes
 * a check of the fields, then goes through `begin`, whose outcome is handed to `tell`. Receivers
 * come from the route when `direct` is set, and from the user's confirmed choice otherwise.
 */
import { useState } from 'react';

import { showAlert } from '@/core/alerts';
import { confirmFilters, nobody, receiverNames, receiversForm } from '@/core/audience';
import { ChatPermissions } from '@/core/constants';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { AttentionNotice } from '@/ui/audience/AttentionNotice';
import { ReceiversField } from '@/ui/audience/ReceiversField';
import { useAudience } from '@/ui/audience/useAudience';
import { type Receivers, useReceivers } from '@/ui/audience/useReceivers';
import { useMay } from '@/ui/hooks/useMay';
import { FormPage } from '@/ui/publishing/FormPage';
import { SendButton } from '@/ui/publishing/SendButton';
import { useSending } from '@/ui/publishing/useSending';

import { DiffusionComposer } from '../components/DiffusionComposer';
import { GroupFields } from '../components/GroupFields';
import { receiversWindow } from '../receivers';
import type { ChatFile } from '../types';
import { useBegunChat } from '../useBegunChat';
import { useChatBeginning } from '../useChatBeginning';
import { type DraftMessage, useDraft } from '../useDraft';

type Attached = Pick<DraftMessage, 'files' | 'audio_time'>;
type Opened = ParamsOf<typeof RouteNames.CHATS_CREATE>;

/** Begins a chat with one person, a group, or writes one message to many. */
export function ChatCreateScreen() {
  const opened = useParams(RouteNames.CHATS_CREATE);
  const { is_single_chat, is_diffusion, message, reserved_id } = opened;
  // The key compares contents, not objects: an equal `message` in a new object keeps what was
  // typed, while other receivers or another title start an empty form. With only `is_single_chat`
  // set it is `[true,null,null,null]`.
  const key = JSON.stringify([is_single_chat, is_diffusion, message, reserved_id]);
  return <CreateForm key={key} {...opened} />;
}

/** Who gets it: those with whom the screen was opened, or whom the user has chosen. */
function recipientsOf({ direct, message }: Opened, { confirmed }: Receivers) {
  // `receivers` is taken out because it is sent under the name `receiver`. With `direct` the
  // remaining fields are those of an empty choice, so nothing chosen in the window mixes with the
  // users of the route.
  const { receivers, ...groups } = receiversForm(direct ? nobody : confirmed);
  return direct
    ? { ...groups, routes_transport: 'undefined', receiver: message?.users ?? [] }
    : { ...groups, receiver: receivers };
}

const kindsOfFreeGroup = () => ({ students: false, parents: false, teachers: true });

function CreateForm(opened: Opened) {
  const { is_single_chat = false, is_diffusion = false, direct, message, reserved_id } = opened;
  // The title field, and the demand for a title, depend on this; a chat with neither flag is a
  // group.
  const isGroup = !is_single_chat && !is_diffusion;
  const begin = useChatBeginning();
  const tell = useBegunChat(opened);
  // Only the first render reads the route's title. A different `message` changes the key above, so
  // its title is not missed.
  const [title, setTitle] = useState(message?.title ?? '');
  const [avatar, setAvatar] = useState<ChatFile>();
  const draft = useDraft();

  const audience = useAudience({ exclude_not_rol_active: true, startKinds: kindsOfFreeGroup });
  const receivers = useReceivers(audience, { title: 'Mensajes', opensAtOnce: !direct });

  // Gives the first fault as text, or undefined when the form can be sent. The files are a
  // parameter because a voice note is sent with its own file instead of the draft's. For a message
  // to many, blank text passes as long as one file is there.
  const missing = (files: ChatFile[]) => {
    if (!direct && !receivers.isValid) return 'Se debe agregar un destinatario';
    if (isGroup && !title.trim()) return 'Se debe agregar un título';
    if (is_diffusion && !draft.body.trim() && files.length === 0)
      return 'Se debe agregar un cuerpo al mensaje';
  };

  // Started without attachments, it takes files and length from the draft; a voice note brings its
  // own. The text comes from the draft in both cases.
  const sending = useSending(async (signal, { files, audio_time }: Attached = draft) => {
    const fault = missing(files);
    // Returning here ends the attempt before `begin`, so a form with a fault sends nothing.
    if (fault) return showAlert('Mensajes', fault);
    const chat = {
      ...recipientsOf(opened, receivers),
      title,
      avatar,
      diffusion: is_diffusion,
      is_single_chat,
      reserved_id,
      body: draft.body,
      documents: files,
      audio_time,
    };
    tell(await begin(chat, signal));
  });
  // Takes no argument, so whatever a button passes to its handler cannot be mistaken for
  // attachments.
  const send = () => void sending.start();

  return (
    <FormPage
      title={opened.username ?? 'Grupo'}
      sending={sending}
      foot={
        is_diffusion && (
          <DiffusionComposer
            draft={draft}
            busy={sending.busy}
            onSend={send}
            onNote={(note) => {
              // The note goes into the draft and is also passed on directly, so this sending need
              // not wait for the draft to show it.
              draft.attachNote(note);
              void sending.start({ files: [{ uri: note.uri }], audio_time: note.length });
            }}
          />
        )
      }
    >
      {!direct && <ChatReceivers receivers={receivers} onlyUsers={is_single_chat} />}
      {isGroup && (
        <GroupFields title={title} onTitle={setTitle} picture={avatar} onPicture={setAvatar} />
      )}
      <AttentionNotice users={receivers.confirmed.users} />
      {!is_diffusion && (
        <SendButton
          label={is_single_chat ? 'Iniciar Conversación' : 'Crear Grupo'}
          busy={sending.busy}
          onPress={send}
        />
      )}
    </FormPage>
  );
}

const MOST_NAMES = 3;

function ChatReceivers({ receivers, onlyUsers }: { receivers: Receivers; onlyUsers: boolean }) {
  const takesOne = useMay(ChatPermissions.CAN_CREATE_CHAT_GROUP);
  const { audience, confirmed, confirm } = receivers;
  const names = confirmed.users.map(fullName);
  // With five names the summary lists three and adds " ...y 2 más"; with three or fewer this is
  // zero or negative and nothing is added.
  const more = names.length - MOST_NAMES;
  return (
    <ReceiversField
      {...receiversWindow}
      receivers={receivers}
      summary={
        receiverNames(names.slice(0, MOST_NAMES), confirmed) + (more > 0 ? ` ...y ${more} más` : '')
      }
      placeholder="Agregar destinatario"
      onConfirm={() => confirmFilters(audience.chosen, confirm)}
      onlyUsers={onlyUsers}
      withoutRoles
      collaboratorsChooseGroups
      fromMessages
      fromChat
      multi={onlyUsers && takesOne}
      showModalUsers={onlyUsers}
      startsEmpty
    />
  );
}
