/*
 * Draws the account page: a card of fixed sample details, a card with one entry for each location
 * of the `user` in the store, and a button to the profile form. `useCatalogue` does two jobs here:
 * it asks for the catalogue again on opening, and it returns the slice from which the locations
 * are read. When `user` changes in the slice, the list is drawn anew.
 */
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { CardText } from '@/ui/cards/Card';

import { AddressText } from '../components/AddressText';
import { StorePage } from '../components/StorePage';
import { ChosenIcon, Heading, Line, Link } from '../components/texts';
import { useCatalogue } from '../useCatalogue';

const { STORE_LOCATION_EDIT, STORE_PROFILE_EDIT } = RouteNames;

/**
 * Shared by the link under each location and by the one that adds a location; both open the same
 * screen, without params.
 */
const editLocation = () => navigateTo(STORE_LOCATION_EDIT);

/** The customer's account. Who he is are samples; where his purchases go is what the store holds. */
export function StoreProfileScreen() {
  // `map` is called on this without a check, so it must be an array. Clearing the user leaves an
  // empty one, and the card then holds just the link that adds a location.
  const { locations } = useCatalogue().user;
  return (
    <StorePage title="Mi Cuenta">
      <View style={styles.card}>
        <Line style={GlobalStyles.fz_18}>Nombre Nombre</Line>
        <Heading>Apellido Apellido</Heading>
        <CardText label="Nombre de Usuario" value="Username" />
        <CardText label="Correo Eléctronico" value="correo@tienda.example" />
        <CardText label="Identificación" value="" />
        <CardText noBorder label="Teléfono" value="" />
      </View>
      <Heading style={GlobalStyles.text_center}>Ubicaciones</Heading>
      <View style={styles.card}>
        {locations.map((location) => (
          <View key={location.id} style={GlobalStyles.hr_xs}>
            <View style={styles.location}>
              <ChosenIcon chosen={location.default_location} />
              <AddressText {...location} />
            </View>
            <Link onPress={editLocation}>Ediar ubicación</Link>
          </View>
        ))}
        <Link onPress={editLocation}>Agregar Ubicación</Link>
      </View>
      <PillButton label="EDITAR PERFIL" onPress={() => navigateTo(STORE_PROFILE_EDIT)} />
    </StorePage>
  );
}

const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.shadow_bottom,
    gap: 8,
    padding: 15,
    borderRadius: 15,
    backgroundColor: ThemeColors.white,
  },
  location: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
