/*
 * Offers the periods 1 to 4 in a dropdown and hands the chosen one on as a number.
 */
import { Dropdown } from './Dropdown';

const PERIODS = [1, 2, 3, 4].map((id) => ({ id, label: String(id) }));

interface Props {
  period?: number;
  onChoose: (period: number) => void;
}

export const PeriodPicker = ({ period, onChoose }: Props) => (
  <Dropdown
    placeholder="Periodo "
    items={PERIODS}
    value={period}
    onChange={(id) => onChoose(Number(id))}
  />
);
