/*
 * Shows the user's complaints in the module's frame, with a button that opens the form for a new
 * one. `useComplaints` supplies the pages and the list draws them; the screen itself just joins
 * the two.
 */
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { CreateButton } from '@/ui/board/CreateButton';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useModuleNames } from '@/ui/hooks/useModuleNames';

import { ComplaintsList } from '../components/ComplaintsList';
import { useComplaints } from '../useComplaints';

const { COMPLAINTS, COMPLAINTS_CREATE } = RouteNames;

/** The history of the user's complaints, after the password was confirmed. */
export function ComplaintsListScreen() {
  // The plural titles the page; the singular, in small letters, goes into the button.
  const { name_plural, name_singular } = useModuleNames(COMPLAINTS);
  const pages = useComplaints(name_plural);
  return (
    <ModuleFrame title={name_plural} tab={{ route: COMPLAINTS }}>
      <ComplaintsList pages={pages} />
      <CreateButton
        label={`Crear ${name_singular.toLowerCase()}`}
        onPress={() => navigateTo(COMPLAINTS_CREATE)}
      />
    </ModuleFrame>
  );
}
