/*
 * Shows the form for the category held in permissions.detail and sends what is entered as a
 * request. The category's own form is fetched by its id, its entries are sorted and each becomes a
 * RequestField, while useRequestForm holds the values and useRequestSending posts them. Pressing
 * SOLICITAR first checks the entries, then opens a confirmation window, and only CONFIRMAR starts
 * the sending. A family day also needs a positive remainder from the server before that window
 * opens.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useMounted } from '@/ui/hooks/useMounted';
import { FormPage } from '@/ui/publishing/FormPage';
import { isComplete } from '@/ui/publishing/isComplete';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import { RequestField } from '../components/RequestField';
import { requestStyles } from '../components/requestStyles';
import { requirementsOf } from '../requestForm';
import * as RequestActions from '../requests';
import type { StateWithPermissions } from '../slice';
import { CATEGORY_KINDS, FORM_COMPONENTS, type RequestCategory } from '../types';
import { useRequestForm } from '../useRequestForm';
import { useRequestSending } from '../useRequestSending';

export function PermissionRequestFormScreen() {
  const category = useSelector(({ permissions }: StateWithPermissions) => permissions.detail);
  // With no category chosen nothing is drawn. The key remounts the form when another category is
  // chosen, so days, files and text entered for one never reach the other.
  return category && <CategoryForm key={category.id} category={category} />;
}

/** Whether the user has family days left, which only that category asks. */
function useAvailability({ fix_id }: RequestCategory, title: string) {
  const { getAvailability } = useActions(RequestActions);
  const mounted = useMounted();
  const ask = useCallback(async () => {
    const answer = await getAvailability();
    // The answer can arrive after the form has gone; then no alert appears, but the answer is
    // still returned to the hook that asked.
    if (mounted.current) succeeded(answer, title, 'Error al comprobar disponibilidad');
    return answer;
  }, [getAvailability, mounted, title]);
  const isLimited = fix_id === CATEGORY_KINDS.FAMILY_DAY;
  const { data } = useAnswer(isLimited ? ask : nothingAsked);
  // For a family day, left is undefined until an answer comes, and Number(undefined) > 0 is false,
  // so asking is blocked while loading, after a failure and at 0; a result of 1 allows it. Other
  // categories skip the question and may ask at once.
  return { left: data?.result, mayAsk: !isLimited || Number(data?.result) > 0 };
}

/** Asks the school for something, with the fields that its category wants. */
function CategoryForm({ category }: { category: RequestCategory }) {
  const { id, name, description } = category;
  const { getRequestForm } = useActions(RequestActions);
  const { name_plural: title } = useMenuNames(RouteNames.PERMISSIONS);
  const ask = useCallback(() => getRequestForm(id), [getRequestForm, id]);
  const { data: detail, loading, failed, reload } = useAnswer(ask);
  // sort works in place, so the entries are copied first to leave the answer's own array
  // untouched. Orders 3, 1, 2 are drawn as 1, 2, 3; until the answer comes the list is empty.
  const fields = [...(detail?.form_components ?? [])].sort((one, other) => one.order - other.order);
  // The check before confirming and the sending both take this test, so they judge by the same set
  // of fields that is drawn.
  const has = (component: number) =>
    fields.some(({ form_component }) => form_component.fix_id === component);

  const { left, mayAsk } = useAvailability(category, title);
  const { deciding, ...entries } = useRequestForm(id, title);
  const sending = useRequestSending(id, entries.form, has, title);
  const [isPicking, setPicking] = useState(false);
  const [isConfirming, setConfirming] = useState(false);
  // While this holds, the fields are dimmed and closed to touch and the button is off, so the form
  // cannot change under a running send or a pending day-range question.
  const isBusy = sending.busy || deciding || isPicking;

  // Each pair is a condition and the message that belongs to it. The window opens only when
  // isComplete returns true for the whole list; otherwise it stays closed and nothing is sent.
  const check = () =>
    setConfirming(
      isComplete(title, [
        [mayAsk, 'Recuerda que puedes solicitar máximo dos días al año'],
        ...requirementsOf(entries.form, has),
      ]),
    );
  // The window closes before the sending starts, so CONFIRMAR is gone while the request is under
  // way.
  const confirm = () => {
    setConfirming(false);
    void sending.start();
  };

  return (
    <FormPage title={title} closes={false} sending={sending}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={[requestStyles.heading, GlobalStyles.container]}>
          {name}
        </Text>
        {left !== undefined && <Availability left={left} />}
      </View>
      {Boolean(description) && <Text style={requestStyles.text}>{description}</Text>}
      <Text style={requestStyles.text}>
        Para validar tu solicitud, por favor completa los siguientes campos.
      </Text>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      <View style={[styles.fields, isBusy && styles.busy]}>
        {fields.map(({ form_component: { fix_id, component } }, index) => (
          <RequestField
            key={index}
            {...entries}
            component={fix_id}
            label={component}
            requirements={detail?.requirements}
            hasLicence={has(FORM_COMPONENTS.LICENCE_TYPE)}
            onPicking={setPicking}
          />
        ))}
      </View>
      <PillButton label="SOLICITAR" busy={isBusy} disabled={isBusy || !detail} onPress={check} />
      <NoticeWindow
        visible={isConfirming}
        icon="check-circle"
        text="Estamos a un paso de terminar ¿Estas seguro de confirmar tu solicitud?"
        buttons={[
          { text: 'NO', onPress: () => setConfirming(false) },
          { text: 'CONFIRMAR', onPress: confirm },
        ]}
        onClose={() => setConfirming(false)}
      />
    </FormPage>
  );
}

/**
 * Drawn only once left is known, so 0 means that no day is left, not that the answer is still
 * awaited.
 */
const Availability = ({ left }: { left: number }) => (
  <Text style={[requestStyles.strong, { color: left ? '#32E090' : '#ff0000' }]}>
    {left ? 'Disponible' : 'No Disponible'}
  </Text>
);

const styles = StyleSheet.create({
  heading: { ...GlobalStyles.border_bottom, flexDirection: 'row', gap: 10, paddingBottom: 10 },
  fields: { gap: 16 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
});
