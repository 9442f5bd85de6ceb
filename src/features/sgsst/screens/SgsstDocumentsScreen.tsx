/*
 * Loads the documents of one set and shows the picked one in a PDF window over the list. The outer
 * component checks that a set is given, and the inner one does the loading and holds the window's
 * state. When a notification led here, the notified document opens by itself a moment after the
 * list has been answered, and closing it goes back a page.
 */
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { staysFor } from '@/core/navigation/staysFor';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { PdfWindow } from '@/ui/files/PdfWindow';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';
import { DetailPage } from '@/ui/publications/DetailPage';

import { DocumentList } from '../components/DocumentList';
import * as SgsstActions from '../requests';

/** Lets the user see to which documents the notified one belongs. */
const PAUSE = 500;

/** The documents of one set, or the one document that a notification is about. */
export function SgsstDocumentsScreen() {
  const { pk, url } = useParams(RouteNames.DOCUMENTS);
  // Another set or document gives another key, so React builds Documents anew and the old address
  // and open window do not carry over.
  return useIsGiven(pk) && <Documents key={`${pk} ${url}`} />;
}

function Documents() {
  const { pk = '', option, notification, url = '' } = useParams(RouteNames.DOCUMENTS);
  const { getSgsstDocuments } = useActions(SgsstActions);
  const [address, setAddress] = useState('');
  const [isOpen, setOpen] = useState(false);
  const open = (document: string) => {
    setAddress(document);
    setOpen(true);
  };
  // After a notification, closing the document leaves the list as well; otherwise the user stays
  // on the list to pick another.
  const close = () => {
    setOpen(false);
    if (notification) navigateToBack();
  };

  // Memoised so that useAnswer gets the same function at each render until a parameter changes.
  // The function open can be left out of the dependencies because it calls only state setters,
  // which React keeps the same.
  const ask = useCallback(async () => {
    const answer = await getSgsstDocuments(pk);
    // The pause is not awaited, so the answer is returned at once and the list can show while it
    // runs.
    if (notification)
      void staysFor(PAUSE).then((stays) => {
        // The document stays shut if the user has left during the pause.
        if (stays) open(url);
      });
    return answer;
  }, [getSgsstDocuments, notification, pk, url]);
  const { data: documents = [], loading, failed, reload } = useAnswer(ask);

  return (
    <DetailPage title={option?.type ?? ''} onBack={navigateToBack}>
      <ScrollView contentContainerStyle={styles.content}>
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
        {!loading && !failed && (
          <DocumentList
            layout={Number(option?.pk ?? pk)}
            option={option}
            documents={documents}
            onOpen={open}
          />
        )}
      </ScrollView>
      <PdfWindow save={null} address={address} visible={isOpen} onClose={close} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 15 } });
