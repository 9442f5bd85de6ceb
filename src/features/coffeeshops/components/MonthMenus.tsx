import { useState } from 'react';
import { ScrollView } from 'react-native';

import { pictureOf } from '@/core/addresses';
import { dayjs, today } from '@/core/dates';
import type { Id } from '@/core/http';
import { CardCoffeeshopList } from '@/ui/CardCoffeeshopList';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { MonthCalendar } from '@/ui/MonthCalendar';
import { NavbarInternal } from '@/ui/NavbarInternal';
import { NoContent } from '@/ui/NoContent';
import { PageModal } from '@/ui/PageModal';

import { marksOfMonth, menusOn } from '../periods';
import type { Coffeeshop } from '../requests';

interface Props {
  menus: Coffeeshop[];
  onOpen: (id: Id) => void;
}

/** The menus of the present month on a calendar; a day opens the list of what it offers. */
export function MonthMenus({ menus, onOpen }: Props) {
  const [now, setNow] = useState(today);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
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
      <PageModal visible={isOpen} onClose={close}>
        <NavbarInternal
          title={dayjs(now).format('dddd DD [de] MMMM / YYYY')}
          closes
          onPressLeft={close}
        />
        <ScrollView contentContainerStyle={GlobalStyles.pxy_15}>
          {served.map((menu) => (
            <CardCoffeeshopList
              key={menu.id}
              {...menu}
              banner={pictureOf(menu.image)}
              selectCoffeeshop={(id) => {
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
