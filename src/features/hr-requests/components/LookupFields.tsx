/*
 * Offers the form fields whose choices come from the server: boss, reason, licence, assistance and
 * children. useFieldChoices loads the list and gives ChoiceField its items, loading flag and
 * `onOpen`; the field then writes what is picked into the form. Boss, reason and children are
 * stored as ids, whereas licence and assistance are handed on as the picked entry, because their
 * requirements are read from it afterwards.
 */
import { Text } from 'react-native';

import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { AttachmentButtons } from '@/ui/files/AttachmentButtons';
import { useAnswer } from '@/ui/hooks/useLoad';
import { ChoiceField } from '@/ui/publishing/ChoiceField';

import * as RequestActions from '../requests';
import type { DocumentedChoice } from '../requests';
import type { FieldProps } from '../useRequestForm';

import { requestStyles } from './requestStyles';

/** What a field offers; a list that could not be loaded is asked for again when it opens. */
function useFieldChoices<Item>(ask: () => Promise<Outcome<Item[]>>) {
  // Until an answer arrives the list is empty, so the fields can map over it at once.
  const { data: items = [], loading, failed, reload } = useAnswer(ask);
  const onOpen = () => {
    // A list that has loaded, or is still loading, is not asked for again on opening.
    if (failed) void reload();
  };
  // Named after the props of ChoiceField, so that a field can spread the result into it.
  return { items, loading, onOpen };
}

export function BossField({ label, form, change }: FieldProps) {
  const { getBosses } = useActions(RequestActions);
  // The items are taken out because a boss has no ready name to show: it is built with fullName.
  // The rest is passed on as it is.
  const { items, ...field } = useFieldChoices(getBosses);
  return (
    <ChoiceField
      {...field}
      items={items.map((boss) => ({ id: boss.id, name: fullName(boss) }))}
      label={label}
      placeholder="Escoger Usuario"
      chosen={form.boss}
      onPick={({ id }) => change({ boss: id })}
    />
  );
}

export function ReasonField({ label, form, change }: FieldProps) {
  const { getReasons } = useActions(RequestActions);
  return (
    <ChoiceField
      {...useFieldChoices(getReasons)}
      label={label}
      placeholder="Escoger motivo"
      chosen={form.reason}
      onPick={({ id }) => change({ reason: id })}
    />
  );
}

/** What the chosen entry requires. */
const Requirements = ({ requirements }: DocumentedChoice) => (
  <AttachmentButtons
    caption="Ver Requisitos"
    label="Consultar Requisitos"
    disabled={!requirements}
    files={[requirements ?? '']}
  />
);

/**
 * Picking goes through `pickLicence` instead of `change`, unlike the other fields here. The number
 * of days and the requirements appear once a licence is in the form.
 */
export function LicenceField({ label, form: { licence }, pickLicence }: FieldProps) {
  const { getLicences } = useActions(RequestActions);
  const field = useFieldChoices(getLicences);
  return (
    <>
      <ChoiceField
        {...field}
        label={label}
        placeholder="Escoger Licencia"
        chosen={licence?.id}
        onPick={pickLicence}
      />
      {licence && (
        <>
          <Requirements {...licence} />
          <Text style={requestStyles.text}>{`Total días: ${licence.day ?? ''}`}</Text>
        </>
      )}
    </>
  );
}

export function AssistanceField({ label, form: { assistance }, change }: FieldProps) {
  const { getAssistances } = useActions(RequestActions);
  const field = useFieldChoices(getAssistances);
  return (
    <>
      <ChoiceField
        {...field}
        label={label}
        placeholder="Escoger Auxilio"
        chosen={assistance?.id}
        onPick={(picked) => change({ assistance: picked })}
      />
      {assistance && <Requirements {...assistance} />}
    </>
  );
}

/** The chosen ids with one more or one less, in the order of the list. */
export const toggled = (items: { id: Id }[], chosen: readonly Id[], id: Id) =>
  items
    .map((item) => item.id)
    .filter((one) => chosen.some((held) => sameId(held, one)) !== sameId(one, id));

/**
 * A pick adds the child or takes it away through `toggled`. With children 1, 2 and 3 listed and 3
 * chosen, picking 1 gives [1, 3], and picking 3 gives an empty list. The result is filtered from
 * the listed items, so a chosen id that is no longer listed drops out at the next pick.
 */
export function ChildrenField({ label, form: { childrens }, change }: FieldProps) {
  const { getChildrenUser } = useActions(RequestActions);
  const { items, ...field } = useFieldChoices(getChildrenUser);
  return (
    <ChoiceField
      {...field}
      multi
      items={items.map((child) => ({
        id: child.id,
        name: `${fullName(child)} - ${child.group_info?.name ?? ''}`,
      }))}
      label={label}
      placeholder="Escoger estudiante"
      chosen={childrens}
      onPick={({ id }) => change({ childrens: toggled(items, childrens, id) })}
    />
  );
}
