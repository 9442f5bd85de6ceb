/*
 * Offers the pages of the academic platform as menu cards, each leading straight to its route,
 * with the invoices kept for those who may be parents.
 */
import { ZundaPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useMay } from '@/ui/hooks/useMay';

import { Container } from '../components/Container';
import { MenuCard } from '../components/MenuCard';
import { Toolbar } from '../components/Toolbar';
import { useBackStays } from '../useBackStays';

const { ZUNDA_CITATIONS_NEWS, ZUNDA_PARENT_CHILDRENS, ZUNDA_PARENT_PAYMENTS } = RouteNames;

/** Where parents and students begin on the academic platform. */
export function ParentHome() {
  // Login sends students here as well as parents, so the permission is asked for again: a user who
  // may only be a student sees two cards, a parent three.
  const isParent = useMay(ZundaPermissions.CAN_BE_PARENT);
  useBackStays();
  return (
    <Container opensMenu>
      <Toolbar isFirst label="Plataforma Educativa" />
      <MenuCard label="Mis Hijos" icon="user" onClick={() => navigateTo(ZUNDA_PARENT_CHILDRENS)} />
      <MenuCard label="Citas" icon="calendar" onClick={() => navigateTo(ZUNDA_CITATIONS_NEWS)} />
      {isParent && (
        <MenuCard
          label="Facturas de pago"
          icon="dollar-sign"
          onClick={() => navigateTo(ZUNDA_PARENT_PAYMENTS)}
        />
      )}
    </Container>
  );
}
