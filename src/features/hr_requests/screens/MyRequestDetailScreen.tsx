/*
 * Shows one request of the user together with the decision on it. The route gives an id, a record
 * from a list, or both; the id is used to ask for the detail, and the two records are then merged
 * into one. The page body gets the merged record for its heading, state and boss, and the bare
 * detail for form fields, comments, attachments and the decision. A listed record alone is
 * therefore enough to show a reduced page when no detail has come.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { AttachmentButtons } from '@/ui/files/AttachmentButtons';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { useOpening } from '@/ui/hooks/useOpening';
import { DetailPage } from '@/ui/publications/DetailPage';

import { RequestFact } from '../components/RequestFact';
import { StateBox } from '../components/RequestState';
import { requestStyles } from '../components/requestStyles';
import * as RequestActions from '../requests';
import { APPROVED, FORM_COMPONENTS, type HrRequest, LAPSED, REFUSED } from '../types';

/** What a list knows of a request comes before what its detail says. */
function joined(listed?: HrRequest, detail?: HrRequest): HrRequest | undefined {
  // With one record missing the other is returned unchanged; with both missing the result is
  // undefined and the page body is not rendered.
  if (!listed || !detail) return listed ?? detail;
  // Blank entries are dropped so that they cannot cover what the detail knows, while 0 and false
  // are kept. A listed `{ id: 5, boss: null }` joined with a detail `{ id: 5, boss: 9 }` keeps
  // boss 9. Without this filter the spread below would put null over it.
  const known = Object.entries(listed).filter(([, value]) => value != null && value !== '');
  // It can have been decided since.
  return { ...detail, ...Object.fromEntries(known), status: detail.status ?? listed.status };
}

export function MyRequestDetailScreen() {
  const opened = useParams(RouteNames.PERMISSIONS_MY_REQUEST);
  const { request_and_novelty_id, request } = opened;
  // The notification of a decision can open the request that is open already.
  const opening = useOpening(opened);
  // A changed key makes React discard the old `MyRequest` with its state and mount a new one. An
  // id given outright wins over that of the listed record.
  return <MyRequest key={opening} id={request_and_novelty_id ?? request?.id} listed={request} />;
}

/** What the user has asked for, and what the school says to it. */
function MyRequest({ id, listed }: { id?: Id; listed?: HrRequest }) {
  const { getMyRequest } = useActions(RequestActions);
  const { name_plural } = useMenuNames(RouteNames.PERMISSIONS);
  // Keeps its identity between renders until the id or the action changes. Without an id there is
  // nothing to ask for, so `nothingAsked` stands in for the request.
  const ask = useCallback(
    () => (id === undefined ? nothingAsked() : getMyRequest(id)),
    [getMyRequest, id],
  );
  const { data: detail, loading, failed, reload } = useAnswer(ask);
  // Nothing is shown during loading, not even the listed record, so its older status does not
  // appear first and then change. If loading ends without a detail, the listed record is shown
  // alone.
  const shown = loading ? undefined : joined(listed, detail);
  return (
    <DetailPage title={name_plural} onBack={navigateToBack}>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {shown && <Content request={shown} detail={detail} />}
    </DetailPage>
  );
}

interface ContentProps {
  request: HrRequest;
  /** Only the detail tells about the decision. */
  detail?: HrRequest;
}

/**
 * `request` is the merged record and `detail` the bare answer; a status taken from the wrong one
 * would change which lines about the decision appear.
 */
function Content({ request, detail }: ContentProps) {
  const { category_data, boss } = request;
  // The empty object lets the page render without a detail: the values are then undefined, and the
  // attachments an empty list.
  const { status, text_pending, attached_answer = [], date_visit } = detail ?? {};
  // Copied before sorting, because `sort` works in place and would reorder the array inside the
  // answer. The ids are compared as numbers, so 9 comes before 10; as text it would be the other
  // way round.
  const fields = [...(detail?.category_data?.form_components ?? [])].sort(
    (one, other) => Number(one.id) - Number(other.id),
  );
  // Worked out over all fields at once and handed to each `RequestFact`, since a single field
  // cannot tell whether the form also has a licence type.
  const hasLicence = fields.some(
    ({ form_component }) => form_component.fix_id === FORM_COMPONENTS.LICENCE_TYPE,
  );
  // Comes from the merged record, so it is known from a list as well; 0 stands for a request
  // without a status.
  const state = request.status?.status ?? 0;
  // Reads the detail's status, not the merged one. With a listed status of `APPROVED` and no
  // detail, the state box shows the approval but the lines with author and date stay away.
  // `LAPSED` is left out here, though it does allow the message button below.
  const isDecided = status && [APPROVED, REFUSED].includes(status.status);
  return (
    <KeyboardScroll contentStyle={styles.content}>
      <View style={GlobalStyles.hr}>
        <Text accessibilityRole="header" style={requestStyles.heading}>
          {category_data?.name}
        </Text>
      </View>
      {fields.map(({ id, form_component }) => (
        <RequestFact
          key={id}
          component={form_component.fix_id}
          label={form_component.component}
          request={request}
          hasLicence={hasLicence}
        />
      ))}
      {Boolean(text_pending) && (
        <View>
          <Text style={requestStyles.caption}>Comentarios</Text>
          <Text style={requestStyles.text}>{text_pending}</Text>
        </View>
      )}
      <AttachmentButtons files={attached_answer.map(({ attached }) => attached)} />
      <View style={styles.state}>
        <Text style={requestStyles.caption}>Estado de la solicitud</Text>
        <StateBox state={state} />
        {isDecided && status.changed_by && (
          <Text style={requestStyles.small}>{`Por: ${fullName(status.changed_by)}`}</Text>
        )}
        {isDecided && status.created_on && (
          <Text style={requestStyles.small}>
            {`Fecha: ${dayjs(status.created_on).format('YYYY-MM-DD')}`}
          </Text>
        )}
      </View>
      {[APPROVED, REFUSED, LAPSED].includes(state) && Boolean(boss) && (
        <MessageButton boss={boss as Id} category={category_data} />
      )}
      {Boolean(date_visit) && (
        <Text style={requestStyles.small}>
          {`Visto el: ${dayjs(date_visit).format('YYYY-MM-DD   hh:mm a')}`}
        </Text>
      )}
    </KeyboardScroll>
  );
}

/** Asks the immediate boss about the request. */
function MessageButton({ boss, category }: { boss: Id; category: HrRequest['category_data'] }) {
  // `getChat` is passed inside a function, so the chat is asked for when `openChat` calls it and
  // not at render. The second argument joins type and category: "Permiso" and "Cita" give
  // "Permiso: Cita".
  const { getChat } = useActions();
  const [busy, openChat] = useOpenChat();
  const open = () =>
    openChat(() => getChat(boss), `${category?.type?.name ?? ''}: ${category?.name ?? ''}`);
  return <PillButton label="Enviar mensaje" busy={busy} onPress={open} />;
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20, paddingBottom: 40 },
  state: { gap: 6 },
});
