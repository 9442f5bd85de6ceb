/*
 * Lets the user choose a child, puts its name and codes into the store and then opens the child's
 * page, which reads them from there.
 */
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';

import { ChildrenCards } from '../components/ChildrenCards';
import { Container } from '../components/Container';
import { Toolbar } from '../components/Toolbar';
import * as ZundaActions from '../requests';

/** The children in the user's charge. */
export function ChildrenList() {
  const { setChildrenSelected } = useActions(ZundaActions);
  return (
    <Container>
      <Toolbar label="Mis Hijos" />
      <ChildrenCards
        onChoose={({ Nombre, CodigoInscripcion, CodigoMatricula }) => {
          // Renames the platform's fields to the store's own: CodigoMatricula becomes
          // codigo_matricula, by which the next page loads the subjects.
          setChildrenSelected({
            nombre: Nombre,
            codigo_inscripcion: CodigoInscripcion,
            codigo_matricula: CodigoMatricula,
          });
          navigateTo(RouteNames.ZUNDA_PARENT_CHILDRENS_DETAIL);
        }}
      />
    </Container>
  );
}
