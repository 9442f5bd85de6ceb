/*
 * Lists, page by page, the people behind one kind of receipt for a circular. The route gives the
 * circular, the kind and the title; usePages asks for the pages and BoardList draws a card for
 * each receipt. The receipts are handed straight from the hook to the list.
 */
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { InnerPage } from '@/ui/frame/InnerPage';
import { type AskPage, usePages } from '@/ui/hooks/usePages';

import { ReceiptCard } from '../components/ReceiptCard';
import * as MailshotsActions from '../requests';
import type { Receipt } from '../requests';

const { MAILSHOTS_OTHERS } = RouteNames;

/** Who has seen a circular, or has confirmed that he has read it. */
export function MailshotSeenByScreen() {
  const opened = useParams(MAILSHOTS_OTHERS);
  // Another circular or another type changes the key, so the pages start afresh instead of
  // continuing those of the previous one.
  return <SeenBy key={`${opened.mailshot} ${opened.type}`} {...opened} />;
}

function SeenBy({ mailshot: id, type, title }: ParamsOf<typeof MAILSHOTS_OTHERS>) {
  const { getMailshotReceipts } = useActions(MailshotsActions);
  // The search text is ignored, since this list offers no search; the signal is passed on so that
  // the request can be aborted.
  const ask: AskPage<Receipt> = async (_, page, signal) =>
    (await getMailshotReceipts({ id, type, page }, signal)).data;
  const pages = usePages(ask, { autoload: true });
  return (
    <InnerPage center_title title={title} onPressLeft={navigateToBack}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ interactor }) => `${interactor.username} ${fullName(interactor)}`}
        renderItem={({ item }) => <ReceiptCard {...item} />}
      />
    </InnerPage>
  );
}
