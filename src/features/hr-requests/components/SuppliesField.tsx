/*
 * Lets the user tick supplies and set a count for each. The list comes from the server, while
 * ticks and counts live in the request form as `supplies` and `quantities` and are altered through
 * `change`. The two are independent here: ticking sets no count, and counting ticks nothing. They
 * meet in `requestForm`, where every ticked supply needs a count above 0 and unticked ones are not
 * sent.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { TickRow } from '@/ui/fields/TickRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import * as RequestActions from '../requests';
import type { FieldProps } from '../useRequestForm';

import { toggled } from './LookupFields';
import { requestStyles } from './requestStyles';

/** Supplies to be ticked, each with how many are wanted. */
export function SuppliesField({ label, form: { supplies, quantities }, change }: FieldProps) {
  const { getSupplies } = useActions(RequestActions);
  const { data: items = [], loading, failed, reload } = useAnswer(getSupplies);
  return (
    <View>
      <FieldCaption>{label}</FieldCaption>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {items.map(({ id, name }) => {
        // A supply never counted has no entry and shows 0, the same reading that `quantityOf` uses
        // when the form is checked.
        const quantity = quantities[id] ?? 0;
        // Spreads the counts of the form as it is now, so those of other supplies survive. The
        // floor keeps counts from going negative: minus at 0 asks for -1 and stores 0.
        const count = (next: number) =>
          change((now) => ({ quantities: { ...now.quantities, [id]: Math.max(next, 0) } }));
        return (
          <View key={id} style={styles.row}>
            <View style={GlobalStyles.container}>
              <TickRow
                label={name}
                checked={supplies.includes(id)}
                onPress={() => change({ supplies: toggled(items, supplies, id) })}
              />
            </View>
            <Step label={`Menos: ${name}`} icon="minus" onPress={() => count(quantity - 1)} />
            <Text style={styles.quantity}>{quantity}</Text>
            <Step label={`Más: ${name}`} icon="plus" onPress={() => count(quantity + 1)} />
          </View>
        );
      })}
    </View>
  );
}

interface StepProps {
  /**
   * Names the supply as well as the direction, because the icons are the same on every row.
   */
  label: string;
  icon: 'minus' | 'plus';
  onPress: () => void;
}

const Step = ({ label, icon, onPress }: StepProps) => (
  <Tap label={label} onPress={onPress} style={styles.step}>
    <FontAwesome name={icon} size={16} color={ThemeColors.accent} />
  </Tap>
);

const styles = StyleSheet.create({
  row: GlobalStyles.list_row,
  quantity: { ...requestStyles.text, ...GlobalStyles.text_center, minWidth: 28 },
  step: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
