/*
 * Turns what the author has entered into the draft that the publish step sends. A target becomes a
 * TargetChoice through choiceOf, the form edits that choice, and finished writes it as JSON text
 * beside the entries and the receivers. picksContent decides both which fields are offered and
 * which record is written, so the two steps stay in agreement.
 */
import { type Audience, hasReceivers, receiversForm } from '@/core/audience';
import type { LocalFile } from '@/platform/upload';
import type { Requirement } from '@/ui/publishing/isComplete';

import type {
  NotificationForm,
  NotificationTarget,
  NotificationTargetField,
  TargetContent,
} from './requests';

/** What a notification is to open, as its author has chosen it. */
export interface TargetChoice {
  target?: NotificationTarget;
  content?: TargetContent;
  fields: NotificationTargetField[];
}

export const noTarget: TargetChoice = { fields: [] };

/** Whether the author chooses one item of what the target shows. */
export const picksContent = ({ social_link, content_type_name }: NotificationTarget) =>
  !social_link && Boolean(content_type_name) && content_type_name !== 'None';

/**
 * A social network gets one url field that starts with the network's own address. A target with
 * content gets none, since an item is picked instead. Otherwise the target's own fields are
 * offered, each emptied: a value such as 'vieja' starts as ''.
 */
function fieldsOf(target: NotificationTarget): NotificationTargetField[] {
  const { name, url, social_link, data_aditional } = target;
  if (social_link)
    return [
      {
        key: 'url',
        label: name,
        placeholder: `Ingresa una url de ${name}`,
        type: 'string',
        value: url ?? '',
      },
    ];
  if (picksContent(target)) return [];
  return (data_aditional ?? []).map((field) => ({ ...field, value: '' }));
}

/** A target that was just chosen: nothing of the one before remains. */
export const choiceOf = (target: NotificationTarget): TargetChoice => ({
  target,
  fields: fieldsOf(target),
});

/**
 * No target gives {}. A content target keeps its route and instance even before an item is picked,
 * and then lacks only the id.
 */
function targetRecord({ target, content, fields }: TargetChoice): Record<string, unknown> {
  if (!target) return {};
  const { route, instance } = target;
  if (picksContent(target)) return { ...(content && { id: content.pk }), route, instance };
  // Blank values are left out, so a target whose inputs were not filled in is written as its route
  // alone.
  const values = fields.filter(({ key, value }) => key && value);
  return { route, ...Object.fromEntries(values.map(({ key, value }) => [key, value])) };
}

export interface NotificationEntries {
  title: string;
  body: string;
  all_destiners: boolean;
  send_message_check: boolean;
  file?: LocalFile;
}

export const noEntries: NotificationEntries = {
  title: '',
  body: '',
  all_destiners: false,
  send_message_check: false,
};

/** A finished notification; the publish step adds when it is sent. */
export type NotificationDraft = Omit<
  NotificationForm,
  'publication_date' | 'publication_dates' | 'extra_parameters_json'
>;

export const finished = (
  entries: NotificationEntries,
  choice: TargetChoice,
  audience: Audience,
): NotificationDraft => ({
  ...entries,
  ...receiversForm(audience),
  sound: '',
  extra_parameters: JSON.stringify(targetRecord(choice)),
});

/**
 * Pairs a value that must be truthy with the message for when it is not. Ticking all_destiners
 * meets the third one without a single receiver.
 */
export const requirements = (
  { title, body, all_destiners }: NotificationEntries,
  audience: Audience,
): Requirement[] => [
  [title, 'Título es requerido'],
  [body, 'Mensaje requerido'],
  [all_destiners || hasReceivers(audience), 'Destinatario es requerido'],
];
