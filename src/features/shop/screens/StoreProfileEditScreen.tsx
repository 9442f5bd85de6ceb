/*
 * Shows a form for the customer's details whose button waits a fixed time and then opens a message
 * of success; nothing typed is read here. Pressing it runs the task given to `useBusy`, which ends
 * by showing the alert.
 */
import { wait } from '@/platform/wait';
import { PillButton } from '@/ui/base/PillButton';
import { useBusy } from '@/ui/hooks/useBusy';
import { useWayBack } from '@/ui/hooks/useWayBack';

import { StoreAlertModal } from '../components/StoreAlertModal';
import { StoreInput } from '../components/StoreInput';
import { StorePage } from '../components/StorePage';
import { useCatalogue } from '../useCatalogue';
import { useStoreAlert } from '../useStoreAlert';

const SAVING = 800;

/** Asks who the customer is, and only seems to save it. */
export function StoreProfileEditScreen() {
  // Called for its effect, which asks for the catalogue when the screen opens; the slice it
  // returns is not needed here.
  useCatalogue();
  const alert = useStoreAlert();
  const leave = useWayBack();
  const [busy, save] = useBusy(async () => {
    await wait(SAVING);
    // `leave` is handed over uncalled: the alert's `close` runs it, so the message can be read
    // before the screen goes.
    alert.show('Crear Cuenta', '¡Cambios realizados con exito!', leave);
  });
  return (
    <>
      <StorePage title="Mi Perfil">
        <StoreInput marked label="Nombres" icon="user" />
        <StoreInput marked label="Apellidos" icon="user" />
        <StoreInput marked label="Correo Electronico" icon="envelope" />
        <StoreInput label="Identificación" icon="id-card" />
        <StoreInput label="Teléfono" icon="phone" />
        <StoreInput masked label="Contraseña" icon="lock" />
        <StoreInput masked label="Confirmar Contraseña" icon="lock" />
        <PillButton label="GUARDAR CAMBIOS" busy={busy} onPress={save} />
      </StorePage>
      <StoreAlertModal alert={alert} />
    </>
  );
}
