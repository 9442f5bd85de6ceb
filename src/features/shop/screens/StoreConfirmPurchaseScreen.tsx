/*
 * Takes the customer through payment and delivery under a single route. Picking a payment method
 * sets a local flag, and the screen then renders the delivery step in its place. There the
 * customer can choose among the addresses held in the store or go and add one. Confirming shows an
 * alert and hands it a callback that empties the cart and returns to the store's home.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import { AddressText } from '../components/AddressText';
import { StoreAlertModal } from '../components/StoreAlertModal';
import { StorePage } from '../components/StorePage';
import { StoreWindow } from '../components/StoreWindow';
import { ChosenIcon, Ends, Heading, Line, Link, Rule } from '../components/texts';
import * as StoreActions from '../requests';
import type { StateWithStore } from '../slice';
import { useStoreAlert } from '../useStoreAlert';

/**
 * The labels also serve as React keys, so they must differ from one another.
 */
const METHODS = ['PSE', 'Efectivo', 'Otro Método'];

/** How the customer pays, then where the purchase goes and what it costs. */
export function StoreConfirmPurchaseScreen() {
  // Records that a method was picked, not which one. Nothing sets it back, so the methods return
  // only when the screen is mounted anew.
  const [hasMethod, setHasMethod] = useState(false);
  // Delivery is a component of its own so that its hooks start when it first appears. Called here
  // after an early return, they would change the number of hooks between renders, which React does
  // not allow.
  if (hasMethod) return <Delivery />;
  return (
    <StorePage title="Metodo de Pago" ground={ThemeColors.grayLight4}>
      {METHODS.map((method) => (
        <Tap key={method} onPress={() => setHasMethod(true)} style={styles.method}>
          <View style={styles.square} />
          <Line bold style={{ color: ThemeColors.accent }}>
            {method}
          </Line>
        </Tap>
      ))}
    </StorePage>
  );
}

function Delivery() {
  const { clearProductsShoppingChart } = useActions(StoreActions);
  // Read through a selector, so the window redraws when the addresses in the store change.
  const locations = useSelector(({ store }: StateWithStore) => store.user.locations);
  // Runs for the first render only and preselects the last default address. In the samples address
  // 1 is the default and address 2 is not, so chosen starts as 1. With no default or an empty list
  // it is undefined and no row is checked. Addresses that arrive later do not move the choice.
  const [chosen, choose] = useState(
    () => locations.findLast(({ default_location }) => default_location)?.id,
  );
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  // Closes the window before leaving, so it is not still open if the customer comes back to this
  // same screen.
  const addLocation = () => {
    close();
    navigateTo(RouteNames.STORE_LOCATION_EDIT);
  };
  const alert = useStoreAlert();
  // Only opens the alert. Clearing the cart and navigating wait in the callback, so the cart keeps
  // its lines until that runs.
  const confirm = () =>
    alert.show(
      'Compra confirmada',
      'Gracias por visitar la tienda de muestra. No se cobró nada.',
      () => {
        // Empties the cart in the store; the cart screen fills it again from the samples when it
        // is next opened.
        clearProductsShoppingChart();
        navigateTo(RouteNames.STORE_HOME);
      },
    );
  return (
    <>
      <StorePage title="Método de entrega">
        <Caption icon="globe">Ubucación</Caption>
        <Line>Calle 10 # 20 - 30, Medellín, Antioquia, Colombia</Line>
        <Link onPress={() => setChoosing(true)}>Modificar Ubicación</Link>
        <Line>Nombre y Apellido del Comprador</Line>
        <Line>300555014</Line>
        <Line bold style={{ color: ThemeColors.accent }}>
          Modificar
        </Line>
        <Rule />
        <Caption icon="truck">Tipo de Envio</Caption>
        <Ends>
          <Line>Normal a domicilio</Line>
          <Line bold>$ 12.000</Line>
        </Ends>
        <Rule />
        <Ends>
          <Line style={{ color: ThemeColors.accent }}>Total a pagar</Line>
          <Line bold>$ 547.000</Line>
        </Ends>
        <PillButton label="IR A PAGAR" onPress={confirm} />
      </StorePage>
      <StoreWindow label="Ubicación" visible={isChoosing} onClose={close}>
        <Heading style={GlobalStyles.text_center}>Ubicación</Heading>
        <Rule />
        {locations.map((location) => (
          <Tap
            key={location.id}
            role="radio"
            state={{ checked: location.id === chosen }}
            onPress={() => choose(location.id)}
            style={styles.location}
          >
            <ChosenIcon chosen={location.id === chosen} />
            <AddressText {...location} />
          </Tap>
        ))}
        <Link onPress={addLocation}>Agregar Ubicación</Link>
        <Link onPress={close}>{GLOBAL_STRS.CLOSE}</Link>
      </StoreWindow>
      <StoreAlertModal alert={alert} />
    </>
  );
}

/**
 * The icon type is taken from FontAwesome's own props, so a name it does not know fails to
 * compile. The children must be plain text.
 */
interface CaptionProps {
  icon: ComponentProps<typeof FontAwesome>['name'];
  children: string;
}

const Caption = ({ icon, children }: CaptionProps) => (
  <View style={styles.caption}>
    <FontAwesome name={icon} size={20} color={ThemeColors.green} />
    <Line bold>{children}</Line>
  </View>
);

const styles = StyleSheet.create({
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    backgroundColor: ThemeColors.white,
  },
  square: { width: 80, height: 80, backgroundColor: ThemeColors.green },
  location: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 55 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
