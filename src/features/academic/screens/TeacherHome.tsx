/*
 * Is the teacher's start menu on the academic platform, with ways to the assigned subjects and the
 * appointments. A teacher who also has children in his charge gets a third entry to the parents'
 * screens. While it is there, useBackStays keeps the hardware back button from leaving.
 */
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { Separator } from '@/ui/base/Separator';

import { Container } from '../components/Container';
import { MenuCard } from '../components/MenuCard';
import { TeacherCard } from '../components/TeacherCard';
import type { StateWithZunda } from '../slice';
import { useBackStays } from '../useBackStays';

const { ZUNDA_CITATIONS_NEWS, ZUNDA_PARENT_CHILDRENS, ZUNDA_TEACHER_ACADEMIC_ASSIGNMENT } =
  RouteNames;

export function TeacherHome() {
  // Selects a yes or no instead of the list, so a new list that is still not empty causes no
  // further render.
  const hasChildren = useSelector(({ zunda }: StateWithZunda) => zunda.childrens.length > 0);
  useBackStays();
  return (
    <Container opensMenu>
      <Separator height={20} />
      <TeacherCard />
      <MenuCard
        label="Asignación Académica"
        icon="list-ul"
        onClick={() => navigateTo(ZUNDA_TEACHER_ACADEMIC_ASSIGNMENT)}
      />
      <MenuCard label="Citas" icon="calendar" onClick={() => navigateTo(ZUNDA_CITATIONS_NEWS)} />
      {hasChildren && (
        <MenuCard
          label="Mis Hijos"
          icon="user"
          onClick={() => navigateTo(ZUNDA_PARENT_CHILDRENS)}
        />
      )}
    </Container>
  );
}
