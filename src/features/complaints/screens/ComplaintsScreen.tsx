/*
 * Shows the complaints under tab 0 and the form for a new one under tab 1. Both hooks run here,
 * above the tabs, so the loaded pages and the half-written complaint outlast a change of tab. Once
 * a complaint is filed the form calls back, the list tab comes up, and the screen closes unless
 * the school sent a message of its own.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { navigateToBackOrHome } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { Standstill } from '@/ui/base/Standstill';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { TabStrip } from '@/ui/frame/TabStrip';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { UploadMeter } from '@/ui/publishing/UploadMeter';
import { useFormBack } from '@/ui/publishing/useFormBack';

import { ComplaintForm } from '../components/ComplaintForm';
import { ComplaintsList } from '../components/ComplaintsList';
import * as ComplaintsActions from '../requests';
import { useComplaintForm } from '../useComplaintForm';
import { useComplaints } from '../useComplaints';

const { COMPLAINTS } = RouteNames;

/** The user's own complaints, and the form for a new one. */
export function ComplaintsScreen() {
  const names = useModuleNames(COMPLAINTS);
  const { getComplaints } = useActions(ComplaintsActions);
  const [tab, setTab] = useState(0);
  // Runs on the form tab too, with the flag telling it that the list is hidden.
  const pages = useComplaints(names.name_plural, tab === 0);
  useFreshBoard(COMPLAINTS, pages);
  const popup = useSchoolPopup(COMPLAINTS);
  const isStillHere = useStillHere();

  const close = () => {
    if (isStillHere()) navigateToBackOrHome();
  };
  // Handed to useFormBack as the way out. It does nothing while the list is loading, so the
  // refresh below is not started beside that load.
  const leave = () => {
    if (pages.loading) return;
    // Not awaited: the screen closes at once, and the answer goes into the list in the store.
    void getComplaints();
    close();
  };
  const form = useComplaintForm(names, (hadMessage) => {
    setTab(0);
    if (!hadMessage) close();
  });
  const { sending, camera, percent } = form;
  const goBack = useFormBack({ sending, holdsForm: true, leave });

  // The order matters: index 0 must be the list. TabStrip hands back one of these objects and
  // indexOf finds it by identity, so the strip and the lookup must use the same array.
  const tabs = [{ title: `Mis ${names.name_plural}` }, { title: `Crear ${names.name_singular}` }];
  return (
    <ModuleFrame
      tab={{ route: COMPLAINTS }}
      hidesHeader={camera.open}
      onBack={goBack}
      onPressRight={{
        label: `Guardar ${names.name_singular.toLowerCase()}`,
        press: () => void sending.start(),
      }}
    >
      {!camera.open && (
        <TabStrip
          tabs={tabs}
          shown={tabs[tab]!}
          onOpen={(chosen) => setTab(tabs.indexOf(chosen))}
        />
      )}
      {tab === 0 ? (
        <ComplaintsList pages={pages} />
      ) : (
        <KeyboardScroll contentStyle={styles.form}>
          {sending.busy && percent !== undefined && <UploadMeter percent={percent} />}
          <Standstill value={sending.busy}>
            <ComplaintForm form={form} names={names} />
          </Standstill>
        </KeyboardScroll>
      )}
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, padding: 20, paddingBottom: 40 } });
