/*
 * A list field for picking one of a rider's addresses. Loading is started through `useRiderList`,
 * which reports only whether it is under way; the addresses themselves are read from the rider.
 * The choice is held by the parent, which receives the whole address and passes it back as
 * `chosen`.
 */
import { StyleSheet, View } from 'react-native';

import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { ListField } from '@/ui/publishing/ListField';

import * as TransportActions from '../requests';
import type { TransportAddress } from '../types';
import { type Rider, useRiderList } from '../useRider';

import { AddressTexts } from './AddressTexts';

interface Props {
  rider: Rider;
  chosen?: TransportAddress;
  onPick: (address: TransportAddress) => void;
}

/** Chooses one of the child's addresses; a star marks the main one. */
export function AddressField({ rider, chosen, onPick }: Props) {
  const { getTransportChildrensAddress } = useActions(TransportActions);
  const loading = useRiderList(
    rider,
    getTransportChildrensAddress,
    'No se ha podido recuperar las direcciones',
  );
  // Until the addresses are known the list is empty, and it may be opened only once a rider is
  // chosen. The closed field shows just the name of the chosen address.
  return (
    <ListField
      label="Dirección"
      placeholder="Selecciona una dirección"
      title="Selecciona una Dirección"
      chosen={chosen?.name}
      items={rider.known?.address ?? []}
      loading={loading}
      mayOpen={rider.isChosen}
      onPick={onPick}
      renderItem={(address) => (
        <View style={styles.row}>
          <AddressTexts address={address} />
          {address.default && <FontAwesome name="star" size={30} color={ThemeColors.green} />}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
});
