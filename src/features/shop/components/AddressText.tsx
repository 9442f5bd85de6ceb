/*
 * Stacks the address in bold over a line that joins the fixed word Colombia with department and
 * city.
 */
import { View } from 'react-native';

import type { StoreAddress } from '../requests';

import { Line } from './texts';

export const AddressText = ({ address, department, city }: StoreAddress) => (
  <View style={{ flex: 1, gap: 4 }}>
    <Line bold>{address}</Line>
    <Line>{`Colombia - ${department} - ${city}`}</Line>
  </View>
);
