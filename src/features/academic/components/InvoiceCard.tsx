/*
 * Renders an invoice's state, number and value as a card that reports a press to its parent.
 */
import { Card, CardText } from '@/ui/cards/Card';

import type { ZundaInvoice } from '../types';

import { StateMark } from './StateMark';

/**
 * A code that is not listed is shown as it came: "P" reads "PAGADO", "X" stays "X".
 */
const STATES: Record<string, string> = { L: 'LIQUIDADO', P: 'PAGADO' };

interface Props {
  invoice: ZundaInvoice;
  onPress: () => void;
}

/** An invoice of a child, as the list shows it. */
export const InvoiceCard = ({ invoice: { Codigo, Estado = '', Valor }, onPress }: Props) => (
  <Card handleClick={onPress}>
    <StateMark label={STATES[Estado] ?? Estado} color="green" />
    <CardText label="ID " value={Codigo} />
    <CardText noBorder noBottom label="Valor: " value={Valor} />
  </Card>
);
