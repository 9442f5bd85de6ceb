/*
 * Takes a new customer through two steps on one screen: a form, then a choice of interests. The
 * button of the form starts the request for the sample user, waits a fixed time and opens a
 * message; closing that message is what swaps the form for the interests. What is typed in the
 * inputs is not read here, and the interests live in a component of their own, so their state
 * begins when that step appears.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { wait } from '@/platform/wait';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import { StoreAlertModal } from '../components/StoreAlertModal';
import { StoreInput } from '../components/StoreInput';
import { Heading, Line } from '../components/texts';
import * as StoreActions from '../requests';
import { useStoreAlert } from '../useStoreAlert';

const CREATION = 1000;

const DONE =
  '¡Se ha creado tu cuenta con exito!\nEsperamos tengas una buena experencia con nuestra APP';

/**
 * The ids serve both as React keys and as the values kept in `chosen`, so each must be unique.
 */
const INTERESTS = [
  { id: 1, name: 'Tecnologia' },
  { id: 2, name: 'Belleza' },
  { id: 3, name: 'Musica' },
];

/** Makes the sample customer's account, then asks for his interests. */
export function StoreRegisterFormScreen() {
  const { getStoreUser } = useActions(StoreActions);
  const alert = useStoreAlert();
  // Moves one way: 'writing' until the button is pressed, 'creating' through the wait and the
  // message, 'created' once the message is closed.
  const [state, setState] = useState<'writing' | 'creating' | 'created'>('writing');

  const createAccount = async () => {
    // Set before the wait, so that the button shows as busy from the first press.
    setState('creating');
    // Not awaited: the answer reaches the slice by itself, and the message comes after `CREATION`
    // whether or not it has arrived.
    void getStoreUser();
    await wait(CREATION);
    // The step changes in the follow-up, not here, so the form stays behind the message until the
    // customer closes it.
    alert.show('Crear Cuenta', DONE, () => setState('created'));
  };

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <KeyboardScroll contentStyle={styles.page}>
        {state === 'created' ? (
          <Interests />
        ) : (
          <>
            <Heading>CREAR UNA CUENTA</Heading>
            <StoreInput marked label="Nombres" icon="user" />
            <StoreInput marked label="Apellidos" icon="user" />
            <StoreInput marked label="Correo Electronico" icon="envelope" />
            <StoreInput masked label="Contraseña" icon="lock" />
            <StoreInput masked label="Confirmar Contraseña" icon="lock" />
            <PillButton label="CREAR CUENTA" busy={state === 'creating'} onPress={createAccount} />
          </>
        )}
      </KeyboardScroll>
      <StoreAlertModal alert={alert} />
    </View>
  );
}

function Interests() {
  const [chosen, setChosen] = useState<number[]>([]);
  // Builds a new array each time, as React needs to notice the change. With [1, 3] chosen,
  // pressing 3 gives [1], and pressing 2 gives [1, 3, 2]: the order is that of the presses.
  const toggleSelect = (id: number) =>
    setChosen(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);
  return (
    <>
      <Heading>CUALES SON TUS INTERESES</Heading>
      {INTERESTS.map(({ id, name }) => {
        const checked = chosen.includes(id);
        return (
          <Tap
            key={id}
            role="checkbox"
            state={{ checked }}
            onPress={() => toggleSelect(id)}
            style={[styles.interest, checked && styles.chosen]}
          >
            <Line bold style={{ color: checked ? ThemeColors.white : ThemeColors.accent }}>
              {name}
            </Line>
          </Tap>
        );
      })}
      <PillButton label="SIGUIENTE" onPress={() => navigateTo(RouteNames.STORE_HOME)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 18, padding: 20, paddingTop: 40 },
  interest: {
    ...GlobalStyles.xy_center,
    height: 50,
    borderWidth: 1,
    borderColor: ThemeColors.accent,
    borderRadius: 25,
  },
  chosen: { backgroundColor: ThemeColors.accent },
});
