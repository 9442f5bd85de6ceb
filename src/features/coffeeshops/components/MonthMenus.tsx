/*
 * Marks the days with menus on a calendar and lists the menus of a chosen day in a modal page. A
 * tap on a day sets it and opens the page; the list, its title and the calendar's selection all
 * follow from that one day. Choosing a menu closes the page and passes the id to the owner.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { dayjs, today } from '@/core/dates';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { CardCoffeeshopList } from '@/ui/cards/CardCoffeeshopList';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { PageModal } from '@/ui/windows/PageModal';

import { marksOfMonth, menusOn } from '../periods';
import type { Coffeeshop } from '../requests';

interface Props {
  menus: Coffeeshop[];
  onOpen: (id: Id) => void;
}

/** The menus of the present month on a calendar; a day opens the list of what it offers. */
export function MonthMenus({ menus, onOpen }: Props) {
  // today is passed uncalled, so React runs it for the first render alone; later renders keep the
  // chosen day.
  const [now, setNow] = useState(today);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const title = dayjs(now).format('dddd DD [de] MMMM / YYYY');
  // Worked out anew on each render, so the list follows both a new day and newly loaded menus.
  const served = menusOn(menus, now);
  return (
    <>
      <MonthCalendar
        marks={marksOfMonth(menus)}
        selected={now}
        onDayPress={(day) => {
          setNow(day);
          setOpen(true);
        }}
      />
      <PageModal label={title} visible={isOpen} onClose={close}>
        <NavbarInternal title={title} closes onPressLeft={close} />
        <ScrollView contentContainerStyle={GlobalStyles.pxy_15}>
          {served.map((menu) => (
            <CardCoffeeshopList
              key={menu.id}
              {...menu}
              banner={pictureOf(menu.image)}
              selectCoffeeshop={(id) => {
                // Closed first, so that the modal does not remain open over what onOpen shows.
                close();
                onOpen(id);
              }}
            />
          ))}
          {served.length === 0 && <NoContent />}
        </ScrollView>
      </PageModal>
    </>
  );
}
