/*
 * Lets a form pick one of the routes that a rider's child rides. The rider comes in from the
 * caller; useRiderList gets it together with the request for the child's routes and the text for a
 * failed load, and its result drives the loading state of the field. The options are read from
 * rider.known, so no list is kept here, and a pick goes straight to the caller through onPick.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FactLine } from '@/ui/cards/FactLine';
import { ListField } from '@/ui/publishing/ListField';

import * as TransportActions from '../requests';
import type { TransportChildRoute } from '../types';
import { type Rider, useRiderList } from '../useRider';

interface Props {
  rider: Rider;
  /**
   * The caller owns the choice: a pick shows up in the field once it comes back in here.
   */
  chosen?: TransportChildRoute;
  onPick: (ride: TransportChildRoute) => void;
  /** How the list calls a route. */
  nameOf: (ride: TransportChildRoute) => string | undefined;
}

/** Chooses one of the routes that the child rides. */
export function RideField({ rider, chosen, onPick, nameOf }: Props) {
  const { getTransportChildrensRoutes } = useActions(TransportActions);
  const loading = useRiderList(
    rider,
    getTransportChildrensRoutes,
    'No se ha podido cargar las rutas del estudiante',
  );
  return (
    <ListField
      label="Ruta"
      placeholder="Selecciona una jornada"
      chosen={chosen?.route?.name}
      items={rider.known?.routes ?? []}
      loading={loading}
      mayOpen={rider.isChosen}
      onPick={onPick}
      renderItem={(ride) => (
        <View style={styles.row}>
          <Text style={styles.name}>{nameOf(ride)}</Text>
          <Text style={styles.text}>{ride.route?.description}</Text>
          <FactLine label="Dirección" value={ride.address?.name} />
        </View>
      )}
    />
  );
}

/**
 * In name below, fz_16 is spread after this, so it wins over the fz_12 given here.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  row: { gap: 4, paddingVertical: 10 },
  name: { ...text, ...GlobalStyles.fz_16 },
  text,
});
