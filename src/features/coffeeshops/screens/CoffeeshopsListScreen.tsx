/*
 * Shows the menus of one board for today, this week or this month. usePages gathers the board's
 * pages through ask, and the chosen period only filters what has been gathered, with no request of
 * its own. Likes and highlights are written into those same items once the server has accepted
 * them, so each view shows them. A month is drawn by the calendar in the banner, while the list
 * itself stays empty.
 */
import { useEffect, useState } from 'react';

import { succeeded } from '@/core/alerts';
import { CoffeeshopPermissions } from '@/core/constants';
import { today } from '@/core/dates';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { withItem } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { BoardBanner } from '@/ui/board/BoardBanner';
import { CreateButton } from '@/ui/board/CreateButton';
import { DayList } from '@/ui/board/DayList';
import { useBoard, useBoardKey, useBoardTab, useFreshBoard } from '@/ui/board/useBoard';
import { ViewMenu } from '@/ui/board/ViewMenu';
import { CoffeeshopRow } from '@/ui/cards/CoffeeshopRow';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';

import { MonthMenus } from '../components/MonthMenus';
import { latestFirst, menusOfWeek, menusOn } from '../periods';
import * as CoffeeshopsActions from '../requests';
import type { Coffeeshop } from '../requests';

const { COFFEESHOPS, COFFEESHOPS_CREATE, COFFEESHOPS_DETAIL } = RouteNames;

/**
 * The keys make up the Period type and the texts are what the view menu offers. A new key doesn't
 * compile until menusOf has a function for it.
 */
const periods = { TODAY: 'HOY', WEEK: 'ESTA SEMANA', MONTH: 'ESTE MES' };

type Period = keyof typeof periods;

/** What the list shows; the calendar stands in its place for a month. */
const menusOf: Record<Period, (menus: Coffeeshop[]) => Coffeeshop[]> = {
  // The day is read on each call, so a render after midnight already picks the new day's menus.
  TODAY: (menus) => menusOn(menus, today()),
  WEEK: menusOfWeek,
  MONTH: () => [],
};

/**
 * A changed board key builds the inner component anew, so its pages and chosen period don't pass
 * from one board to another.
 */
export function CoffeeshopsListScreen() {
  return <CoffeeshopsBoard key={useBoardKey(COFFEESHOPS)} />;
}

function CoffeeshopsBoard() {
  const { name_plural, name_singular } = useMenuNames(COFFEESHOPS);
  const { instance, layout, viewMenu, popup } = useBoard({
    route: COFFEESHOPS,
    receiver: 'coffeeshop',
    counter: 'coffeeshops',
  });
  const mayCreate = useMay(CoffeeshopPermissions.CAN_CREATE_COFFEESHOPS);
  const tab = useBoardTab(COFFEESHOPS);

  // The last two actions are not exported by the requests module; useActions supplies them besides
  // those handed to it.
  const { getCoffeeshopsBoard, likeCoffeeShops, postInteractionSocialCoffeshops } =
    useActions(CoffeeshopsActions);
  const loaded = useLoaded();
  // Gives usePages the data of an answer, or undefined when loaded turns the answer down. The data
  // may be read only after that check.
  const ask: AskPage<Coffeeshop> = async (_, page) => {
    const answer = await getCoffeeshopsBoard({ page, instance });
    return loaded(answer, name_plural, `Error al cargar ${name_plural}`) ? answer.data : undefined;
  };
  const pages = usePages(ask, { autoload: true });
  const [coffeeshops_view, setView] = useState<Period>('TODAY');

  // An effect may return nothing but a cleanup function, so void drops whatever viewMenu returns.
  useEffect(() => void viewMenu(), [viewMenu]);

  // Travels with the route's parameters to the detail, which calls it on leaving; the list then
  // starts again from its first page.
  const reload_index = useStable(pages.loadFirst);
  useFreshBoard(COFFEESHOPS, pages);

  // The rows and the month's calendar open a detail through this one function, so both hand over
  // the reload.
  const open = useStable((id: Id, set_to_comments?: boolean) =>
    navigateTo(COFFEESHOPS_DETAIL, { id, set_to_comments, reload_index }),
  );
  // The answer names the menu that changed, while the new state is the one that was asked for.
  // After a failure the items stay as they were.
  const like = useStable(async (id: Id, liked: boolean) => {
    const answer = await likeCoffeeShops(id, liked);
    if (!succeeded(answer, name_plural)) return;
    pages.update((menus) => withItem(menus, answer.data.coffeeshop, { liked }));
  });
  // The request doesn't say which state is wanted, so the new one must be taken from the answer;
  // here the menu is found by the id that was asked with.
  const highlight = useStable(async (id: Id) => {
    const answer = await postInteractionSocialCoffeshops(id, 'HIGHLIGHTED');
    if (!succeeded(answer, name_plural)) return;
    pages.update((menus) => withItem(menus, id, { highlighted: answer.data.value }));
  });
  const naming = {
    module_name: name_plural,
    message_share: ` ${name_singular} fue compartido`,
  };

  // In a month the list has no items on purpose, so empty is passed as null and the banner shows
  // the calendar. That calendar is keyed by today's date and is built anew when the day changes.
  // In the other periods the items are filtered first and then sorted in a copy, so pages.items
  // keeps its order: a menu from 2026-03-08 stands above one from 2026-03-04.
  const isMonth = coffeeshops_view === 'MONTH';
  return (
    <ModuleFrame
      title={name_plural}
      actions={<ViewMenu views={periods} chosen={coffeeshops_view} onChoose={setView} />}
      tab={tab}
    >
      <DayList
        // Each period begins at its top.
        key={coffeeshops_view}
        pages={pages}
        items={latestFirst(menusOf[coffeeshops_view](pages.items))}
        dayOf={({ date = '' }) => date}
        renderItem={(menu) => (
          <CoffeeshopRow menu={menu} open={open} like={like} highlight={highlight} {...naming} />
        )}
        banner={
          <>
            <BoardBanner route={COFFEESHOPS} screen="coffeeshot" />
            {isMonth && <MonthMenus key={today()} menus={pages.items} onOpen={open} />}
          </>
        }
        empty={isMonth ? null : undefined}
      />
      {mayCreate && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          color={layout === '3' ? ThemeColors.green : undefined}
          onPress={() => navigateTo(COFFEESHOPS_CREATE)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}
