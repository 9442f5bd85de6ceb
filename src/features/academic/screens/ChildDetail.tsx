/*
 * Shows the child held in the store and loads that child's subjects by its codigo_matricula.
 * Pressing a subject adds its code and name to the store's selection and then opens the grades, so
 * the choice made in the list of children has to come first.
 */
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { Spinner } from '@/ui/base/Spinner';
import { Card, CardText } from '@/ui/cards/Card';

import { Container } from '../components/Container';
import { Toolbar } from '../components/Toolbar';
import * as ZundaActions from '../requests';
import type { StateWithZunda } from '../slice';
import { useChildAssignments } from '../useChildAssignments';

/** A child's subjects, each of which leads to its grades. */
export function ChildDetail() {
  const { setChildrenSelected } = useActions(ZundaActions);
  const child = useSelector(({ zunda }: StateWithZunda) => zunda.children_selected);
  // Here ?? replaces just a missing code, whereas the card's name and group use || and so show
  // their placeholder for an empty string too.
  const { assignments, loading, failed, reload } = useChildAssignments(
    child.codigo_matricula ?? '',
  );
  // The "none" text waits until the load is over and has not failed; otherwise an unanswered
  // request would read as a child without subjects.
  return (
    <Container>
      <Card>
        <Toolbar intoCard border label="Mis Hijos" />
        <CardText valueGreen label="Nombre" value={child.nombre || 'Nombre Estudiante'} />
        <CardText
          noBorder
          noBottom
          label="Grupo"
          value={child.codigo_inscripcion || 'Nombre del grupo'}
        />
      </Card>
      <Text accessibilityRole="header" style={styles.heading}>
        Asignación Académica
      </Text>
      {loading && <Spinner />}
      <ConnectionErrorView show={failed} action={reload} />
      {assignments.map(({ codigoAsignatura, nombreAsignatura, nombreProfesor }, index) => (
        <Card
          key={index}
          handleClick={() => {
            // Only the subject's fields are passed. This screen keeps reading the child's name and
            // codes from the same selection, so it relies on the action leaving those in place.
            setChildrenSelected({
              codigo_asignatura: codigoAsignatura,
              nombre_asignatura: nombreAsignatura,
            });
            // No parameters go along, so the selection has to be stored before this call.
            navigateTo(RouteNames.ZUNDA_PARENT_MATTER);
          }}
        >
          <CardText label="Asignatura" value={nombreAsignatura} />
          <CardText noBorder noBottom label="Profesor" value={nombreProfesor} />
        </Card>
      ))}
      {!loading && !failed && assignments.length === 0 && (
        <NoContent text="No hay asignaciones academicas" />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_20,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    marginTop: 20,
    marginBottom: 10,
    color: ThemeColors.accent,
  },
});
