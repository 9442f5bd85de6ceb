/*
 * Builds the menu entries with which a user reports or hides a comment. Each entry is a title and
 * a press handler, and the request sits in the callback handed to `confirm`, so a press alone
 * sends nothing. The outcome then passes through `succeeded`, and only a success leads to the
 * closing alert and to any follow-up step.
 */
import { confirm, showAlert, succeeded } from '@/core/alerts';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';

import type { CommentView } from './contentComments';

interface Options {
  name_internal: string;
  name_plural: string;
  /** Loads the comments again, when one was hidden. */
  get_comments: () => void;
}

/**
 * `send` is a function, not a promise, so that building a menu starts no request.
 */
interface Report {
  title: string;
  question: string;
  send: () => Promise<Outcome>;
  done: string;
  failed: string;
  onDone?: () => void;
}

/** What users can report to the school, or hide, as menus for the comments and for the replies. */
export function useReports({ name_internal, name_plural, get_comments }: Options) {
  const { reportComment, reportContent } = useActions();

  const item = ({ title, question, send, done, failed, onDone }: Report) => {
    const report = async () => {
      // A failure ends here, so neither the `done` text nor `onDone` follows it.
      if (!succeeded(await send(), name_plural, failed)) return;
      showAlert(name_plural, done);
      onDone?.();
    };
    return { title, onPress: () => confirm(name_plural, question, () => void report()) };
  };

  const comment = ({ id }: CommentView) =>
    item({
      title: 'Reportar comentario',
      question: '¿Seguro que desea reportar el comentario?',
      send: () => reportComment(id, name_internal),
      done: 'Se ha reportado el comentario',
      failed: 'error al reportar comentario',
    });
  // Sends the id of the comment's writer, not that of the comment.
  const author = ({ created_by }: CommentView) =>
    item({
      title: 'Reportar usuario',
      question: '¿Seguro que desea reportar este usuario?',
      send: () => reportContent(created_by!, 'user_report'),
      done: 'Se ha reportado usuario',
      failed: 'error al reportar usuario',
    });
  // Goes through the same action as a report, but under a fixed name instead of `name_internal`.
  // It alone loads the comments again.
  const hiding = ({ id }: CommentView) =>
    item({
      title: 'Ocultar comentario',
      question: '¿Seguro que desea ocultar este comentario?',
      send: () => reportComment(id, 'news_hide_comment'),
      done: 'Se ha ocultado el comentario',
      failed: 'error al reportar comentario',
      onDone: get_comments,
    });

  return {
    ofComment: (one: CommentView) => [comment(one), author(one), hiding(one)],
    ofReply: (one: CommentView) => [comment(one)],
  };
}

export type Reports = ReturnType<typeof useReports>;
