/*
 * Shows a request to its reviewer and takes the decision on it. useDecision loads the request and
 * holds the answer being written; its requests are drawn as summaries, and the remaining state
 * goes to ResponseForm, which edits and sends the answer. That form appears only once the requests
 * have arrived.
 */
import { useState } from 'react';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { FormPage } from '@/ui/publishing/FormPage';

import { RequestSummary } from '../components/RequestSummary';
import { ResponseForm } from '../components/ResponseForm';
import { useDecision } from '../useDecision';

export function RequestApprovalScreen() {
  const { id } = useParams(RouteNames.PERMISSIONS_APPROVED);
  // Another id remounts the content, so an answer begun for one request is not carried over to the
  // next.
  return <Approval key={id} id={id} />;
}

/** Approves somebody's request or refuses it. */
function Approval({ id }: { id: Id }) {
  const { name_plural, name_singular } = useMenuNames(RouteNames.PERMISSIONS);
  const { requests, loading, failed, reload, ...decision } = useDecision(id, name_singular);
  // One flag serves all the summaries, so toggling one opens or closes them together.
  const [showsMore, setShowsMore] = useState(false);
  return (
    <FormPage
      title={name_plural}
      closes={false}
      sending={decision.sending}
      isOpen={decision.response.isOpen && decision.response.isBegun}
    >
      {requests?.map((request) => (
        <RequestSummary
          key={request.id}
          request={request}
          showsMore={showsMore}
          onToggle={() => setShowsMore(!showsMore)}
        />
      ))}
      <ConnectionErrorView loading={loading && !requests} show={failed} action={reload} />
      {requests && <ResponseForm {...decision} />}
    </FormPage>
  );
}
