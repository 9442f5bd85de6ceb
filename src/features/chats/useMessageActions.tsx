/*
 * Builds the handlers that a message row calls, together with the windows that some of them open.
 * Sharing, reporting, highlighting and deleting send their request through one counter, which the
 * hook hands out as `waits`. Showing the readers or a PDF only sets state, and the matching window
 * is drawn from it until its `onClose` clears that state. The caller has to render `windows`
 * somewhere, or the picker, the readers and the PDF stay invisible.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';

import { askFirst, showAlert, succeeded } from '@/core/alerts';
import { APIRoutes } from '@/core/server/config';
import { download_document } from '@/core/server/download';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { copyText } from '@/platform/clipboard';
import { dialog } from '@/platform/dialog';
import { shareAddress } from '@/platform/share';
import { PdfWindow } from '@/ui/files/PdfWindow';

import { MessageReaders } from './components/MessageReaders';
import type { MessageOperations } from './components/MessageRow';
import { ownId } from './people';
import * as ChatsActions from './requests';
import type { ChatGroup, ChatMessage } from './types';
import { useForwarding } from './useForwarding';

const TITLE = 'Chat';

const askDownload = (uri: string) =>
  dialog('Descargar Archivo', '¿Desea descargar el Archivo?', [
    { text: 'NO' },
    {
      text: 'SI',
      // The download is started without being awaited and lies outside the hook's counter, so
      // `waits` does not tell of it.
      onPress: () =>
        void download_document(
          { uri },
          null,
          '',
          'El archivo fue descargado en su celular para su previsualización',
          'El archivo se esta descargando, Por favor espere...',
        ),
    },
  ]);

/**
 * What the user can do with the messages that have arrived, besides answering them, and the windows
 * that this opens; `waits` says that one of these steps is under way. `leave` closes the conversation.
 */
export function useMessageActions({ users }: ChatGroup, leave: () => void) {
  const { deleteChatsDeleteMessage, getMessageLink, postChtasHighlightMessage, reportContent } =
    useActions(ChatsActions);
  const me = useSelector(ownId);
  const [forward_message, picker] = useForwarding(leave);
  const [read, setRead] = useState<ChatMessage>();
  const [document_pdf, setPdf] = useState<string>();
  /** How many answers of the server are still to come. */
  const [pending, setPending] = useState(0);

  // Opening a window or counting a request renders the hook again, yet this object stays the same
  // as long as the dependencies do. The state setters are not listed because React keeps them
  // stable.
  const operations = useMemo<MessageOperations>(() => {
    // A count rather than a flag, since requests can overlap: after two starts and one answer it
    // stands at 1 and `waits` still holds. `finally` lowers it after a rejection too and passes
    // the outcome on, so callers can still check the answer.
    const awaited = <Answer,>(answer: Promise<Answer>) => {
      setPending((count) => count + 1);
      return answer.finally(() => setPending((count) => count - 1));
    };
    const share = async ({ id }: ChatMessage) => {
      const answer = await awaited(getMessageLink(id));
      // `answer.data` may be read only past this check. The wait has ended by now, so the share
      // dialog itself does not keep `waits` up.
      if (succeeded(answer, TITLE, 'error al obtener la url para compartir'))
        await shareAddress(APIRoutes.ROOT + answer.data.url, TITLE);
    };
    const report = async ({ id }: ChatMessage) => {
      const other = users?.find((one) => !sameId(one.id, me));
      const answer = await awaited(reportContent(id, 'chat_message', other?.id));
      if (succeeded(answer, TITLE, 'error al reportar mensaje'))
        showAlert(TITLE, 'Se ha reportado el mensaje');
    };
    return {
      forward_message,
      share_message: share,
      // The new mark is the opposite of the present one: a message with a `highlight_time` sends
      // false, one without sends true.
      highlight_message: async ({ id, highlight_time }) =>
        succeeded(await awaited(postChtasHighlightMessage(id, !highlight_time)), TITLE),
      showModalUsersViewed: setRead,
      copyToClipboard: ({ body = '' }) => copyText(body),
      render_report: (message) =>
        askFirst(
          TITLE,
          '¿Esta seguro que desea reportar este mensaje?',
          () => void report(message),
        ),
      delete_message: async ({ id }) =>
        succeeded(await awaited(deleteChatsDeleteMessage(id)), TITLE),
      open_pdf: setPdf,
      download_archive: askDownload,
    };
  }, [
    users,
    me,
    forward_message,
    getMessageLink,
    reportContent,
    postChtasHighlightMessage,
    deleteChatsDeleteMessage,
  ]);

  const windows = (
    <>
      {picker}
      {read && (
        <MessageReaders key={read.id} message={read.id} onClose={() => setRead(undefined)} />
      )}
      {document_pdf && (
        <PdfWindow
          visible
          save="Guardar PDF"
          address={document_pdf}
          onClose={() => setPdf(undefined)}
        />
      )}
    </>
  );
  return { operations, windows, waits: pending > 0 };
}
