/*
 * Lists forms page by page and decides, when one is tapped, whether it can still be filled in.
 * `usePages` fetches through `ask`, and its result feeds both the list and the refresh in
 * `useFreshBoard`. A tap goes through `open`, which asks the server about that form and then
 * either goes to the detail screen or shows a notice and reloads the list.
 */
import { useEffect } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { NoContent } from '@/ui/base/NoContent';
import { BoardList } from '@/ui/board/BoardList';
import { useFreshBoard } from '@/ui/board/useBoard';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMenuViewed } from '@/ui/hooks/useMenuViewed';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';
import { useStillHere } from '@/ui/hooks/useStillHere';

import { FormRow } from '../components/FormRow';
import * as FormsActions from '../requests';
import { type FormItem, isFilledIn } from '../requests';

const { HOME, POLLS_FORMS, POLLS_FORMS_DETAIL } = RouteNames;

/** The forms that the school asks the user to fill in. */
export function FormsListScreen() {
  const { name_plural } = useBoardNames(POLLS_FORMS);
  const { getForms, checkForm } = useActions(FormsActions);
  const ask: AskPage<FormItem> = async (_, page, signal) => (await getForms(page, signal)).data;
  const pages = usePages(ask, { autoload: true });
  useFreshBoard(POLLS_FORMS, pages);

  const viewMenu = useMenuViewed({
    route: POLLS_FORMS,
    receiver: 'formspoll',
    counter: 'pollsforms',
  });
  // `void` drops what `viewMenu` returns, because React takes the return value of an effect for
  // its cleanup function.
  useEffect(() => void viewMenu(), [viewMenu]);
  useHardwareBack(() => navigateTo(HOME));

  const isStillHere = useStillHere();
  const open = useStable(async (id: FormItem['id']) => {
    const answer = await checkForm(id);
    // The order matters: once the user has left, `succeeded` is not called and nothing below runs,
    // so a late answer cannot navigate away from another screen.
    if (!isStillHere() || !succeeded(answer, name_plural)) return;
    if (!isFilledIn(answer.data)) return navigateTo(POLLS_FORMS_DETAIL, { pk: id });
    showAlert(name_plural, 'Ya realizaste este formulario');
    // Reached only for a form that turned out to be filled in already, so the rows on screen are
    // out of date.
    await pages.loadFirst();
  });

  return (
    <ModuleFrame title={name_plural}>
      <BoardList
        pages={pages}
        items={pages.items}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <FormRow item={item} open={open} />}
        empty={<NoContent text="No hay formularios por realizar" />}
      />
    </ModuleFrame>
  );
}
