/*
 * Shows the children in the `zunda` slice as cards, or a notice when there are none. A press hands
 * the whole child to `onChoose`; storing the choice is left to the caller.
 */
import { useSelector } from 'react-redux';

import { NoContent } from '@/ui/base/NoContent';
import { Card, CardText } from '@/ui/cards/Card';

import type { StateWithZunda } from '../slice';
import type { ZundaChild } from '../types';

/** The children in the user's charge, to choose one of them. */
export function ChildrenCards({ onChoose }: { onChoose: (child: ZundaChild) => void }) {
  // Returns the slice's own list, so changes elsewhere in the store do not by themselves render
  // the cards again.
  const children = useSelector(({ zunda }: StateWithZunda) => zunda.childrens);
  if (children.length === 0) return <NoContent text="No tiene hijos asignados" />;
  return children.map((child) => (
    <Card key={child.CodigoMatricula} handleClick={() => onChoose(child)}>
      <CardText label="Nombre" value={child.Nombre || 'Nombre del Hijo'} />
      <CardText label="Grupo" value={child.CodigoInscripcion || 'Nombre del Grupo'} />
      <CardText
        noBorder
        noBottom
        label="Còdigo Matrìcula"
        value={child.CodigoMatricula || '12345'}
      />
    </Card>
  ));
}
