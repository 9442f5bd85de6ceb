/*
 * Collects an address in local state, checks that it is complete, waits a moment and reports
 * success. Nothing is dispatched or sent, so the list of addresses in the store stays as it was.
 * The same alert serves both outcomes, and only the successful one is given the way back as its
 * callback.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { wait } from '@/platform/wait';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { StoreAlertModal } from '../components/StoreAlertModal';
import { StoreInput } from '../components/StoreInput';
import { StorePage } from '../components/StorePage';
import { Line } from '../components/texts';
import { useCatalogue } from '../useCatalogue';
import { useStoreAlert } from '../useStoreAlert';

const SAVING = 1200;

/** Asks where purchases go, and only seems to save it. */
export function StoreLocationEditScreen() {
  useCatalogue();
  const alert = useStoreAlert();
  const leave = useWayBack();
  // The fields start as empty strings because save looks for exactly that value to find what is
  // missing.
  const [location, setLocation] = useState({ address: '', department: '', city: '' });
  const [isDefault, setDefault] = useState(false);
  const [saving, setSaving] = useState(false);
  // Merges one field into the latest state, so typing a city keeps the address already entered.
  const change = (news: Partial<typeof location>) => setLocation((now) => ({ ...now, ...news }));

  const save = async () => {
    // One empty field is enough to stop: 'Calle 10', '' and 'Medellín' bring up the alert, and the
    // button stays enabled. "Otros Datos" is not kept in location, so it is not required.
    if (Object.values(location).includes(''))
      return alert.show('Alerta', 'Faltan campos por llenar');
    // Disables the button so that a second press cannot start another save. It stays set
    // afterwards, as the alert's callback leads away from the screen.
    setSaving(true);
    await wait(SAVING);
    alert.show('Crear Cuenta', '¡Ubicación creada con exito!', leave);
  };

  return (
    <>
      <StorePage title="Ubicaciones">
        <StoreInput label="Dirección" onChange={(address) => change({ address })} />
        <StoreInput label="Departamento" onChange={(department) => change({ department })} />
        <StoreInput label="Ciudad" onChange={(city) => change({ city })} />
        <StoreInput label="Otros Datos" />
        <Tap
          role="checkbox"
          state={{ checked: isDefault }}
          onPress={() => setDefault(!isDefault)}
          style={styles.default}
        >
          <FontAwesome
            name={isDefault ? 'circle' : 'circle-o'}
            size={20}
            color={isDefault ? ThemeColors.green : ThemeColors.outline}
          />
          <Line bold>Ubicación predeterminada</Line>
        </Tap>
        <PillButton label="GUARDAR" disabled={saving} onPress={save} />
      </StorePage>
      <StoreAlertModal alert={alert} />
    </>
  );
}

const styles = StyleSheet.create({
  default: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
});
