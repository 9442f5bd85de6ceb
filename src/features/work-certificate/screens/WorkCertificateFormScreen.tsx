/*
 * Collects an addressee and a salary, has the user close a notice, and then requests the
 * certificate. The main button only opens the notice; its button runs `confirm`, which starts
 * `sending`. On success the form is emptied and the PDF screen opens, or, if the user has gone
 * elsewhere, the address is kept in `missed` and offered as a button. While the request runs, the
 * fields are dimmed and wrapped in `Standstill`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert, succeeded } from '@/core/alerts';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { Standstill } from '@/ui/base/Standstill';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { BodyField } from '@/ui/publishing/BodyField';
import { ChoiceField } from '@/ui/publishing/ChoiceField';
import { useSending } from '@/ui/publishing/useSending';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import * as CertificateActions from '../requests';

/**
 * Shown in the list and also sent as it stands: picking it copies the text into `addressed_to`.
 */
const INTERESTED = 'A solicitud del interesado';
const OTHER = 'Otro';
const SALARIES = ['Salario Básico', 'Salario Promedio', 'Sin Salario'];

/**
 * The name doubles as the id, so names within one list must differ. `choices('Otro')` gives [{ id:
 * 'Otro', name: 'Otro' }].
 */
const choices = (...names: string[]) => names.map((name) => ({ id: name, name }));

/** A salary counts once its list has closed, so that a hasty press asks for no certificate. */
const CLOSING = 500;

/**
 * `addressee` and `chosenSalary` hold what the lists show, `addressed_to` and `salary` what is
 * sent. They can differ: under 'Otro' the user types `addressed_to`, and `salary` lags behind its
 * list by `CLOSING`.
 */
const emptyForm = { addressee: '', addressed_to: '', chosenSalary: '', salary: '' };

/** Asks the school for a certificate of the user's work. */
export function WorkCertificateFormScreen() {
  const { createCertificate } = useActions(CertificateActions);
  const { name_plural } = useMenuNames(RouteNames.CERTIFICATES);
  const isStillHere = useStillHere();
  const [form, setForm] = useState(emptyForm);
  /** Arrived while the user was elsewhere. */
  const [missed, setMissed] = useState<string>();
  const [isConfirming, setConfirming] = useState(false);
  // Kept in a ref so that a later pick, made after other renders, can still cancel the timer.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The functional update matters for the salary's timer: it fires later and must merge into the
  // form as it is then, not as it was when the salary was picked.
  const change = (update: Partial<typeof form>) => setForm((now) => ({ ...now, ...update }));
  useHardwareBack(() => navigateTo(RouteNames.HOME));

  const chooseSalary = ({ name }: { name: string }) => {
    // Emptying `salary` at once disables the main button until the timer fills it again, while the
    // list already shows the new name.
    change({ chosenSalary: name, salary: '' });
    // Stops an earlier pick from landing late. With 'Salario Básico' picked at 0 ms and 'Sin
    // Salario' at 300 ms, the first timer would otherwise set the wrong salary at 500 ms; now only
    // the second one fires, at 800 ms.
    clearTimeout(closing.current);
    closing.current = setTimeout(() => change({ salary: name }), CLOSING);
  };

  const show = (pdf?: string) => {
    // The kept address is dropped as it is opened, which also removes its button from the form.
    setMissed(undefined);
    navigateTo(RouteNames.CERTIFICATES_GENERATE_PDF, { data_pdf: pdf });
  };
  const sending = useSending(async (signal) => {
    const answer = await createCertificate(form, signal);
    // `succeeded` gets the title and the text for a failure. The early return leaves the form
    // filled in, so the user can try again without retyping.
    if (!succeeded(answer, name_plural, 'error al generar certificado')) return;
    const { certificate } = answer.data;
    // The request can succeed and still bring no certificate; this too keeps the entries.
    if (!certificate) return showAlert(name_plural, 'error al guardar la solicitud');
    setForm(emptyForm);
    const { pdf } = certificate;
    // Navigating now would pull a user who has moved on away from another screen, so the address
    // waits in `missed` instead.
    if (isStillHere()) show(pdf);
    else setMissed(pdf);
  });
  const confirm = () => {
    // Closing the notice is what sends the request, so its text already speaks of a certificate
    // being generated.
    setConfirming(false);
    void sending.start();
  };

  // The main button needs both values that are sent: an `addressed_to` of only spaces is trimmed
  // to nothing and keeps it disabled, as does an empty `salary`.
  const { addressee, addressed_to, chosenSalary, salary } = form;
  return (
    <ModuleFrame title={name_plural} tab={{ route: RouteNames.CERTIFICATES }}>
      <KeyboardScroll contentStyle={styles.content}>
        {Boolean(missed) && (
          <PillButton
            outlined
            icon="file-pdf-o"
            label="Ver el certificado generado"
            onPress={() => show(missed)}
          />
        )}
        <Text style={styles.text}>
          Para generar el certificado debes escoger las siguientes opciones:
        </Text>
        <Standstill value={sending.busy}>
          <View style={[styles.fields, sending.busy && styles.busy]}>
            <ChoiceField
              label="Dirigido a:"
              placeholder="Escoger una opción"
              items={choices(INTERESTED, OTHER)}
              chosen={addressee}
              onPick={({ name }) =>
                change({ addressee: name, addressed_to: name === INTERESTED ? name : '' })
              }
            />
            {addressee === OTHER && (
              <BodyField
                short
                caption="Escribe a nombre de quien deseas dirigir el certificado:"
                placeholder="Escribir..."
                autoCorrect={false}
                value={addressed_to}
                onChangeText={(text) => change({ addressed_to: text })}
              />
            )}
            <ChoiceField
              label="Con Salario:"
              placeholder="Escoger una opción"
              items={choices(...SALARIES)}
              chosen={chosenSalary}
              onPick={chooseSalary}
            />
          </View>
        </Standstill>
        <PillButton
          label="GENERAR CERTIFICADO"
          busy={sending.busy}
          disabled={sending.busy || !addressed_to.trim() || !salary}
          onPress={() => setConfirming(true)}
        />
      </KeyboardScroll>
      <NoticeWindow
        visible={isConfirming}
        icon="check-circle"
        text="Un momento por favor, estamos generando el certificado laboral, podrás visualizarlo y descargarlo en tu celular, también será enviado al correo configurado en tu perfil."
        buttons={[{ text: 'Cerrar', onPress: confirm }]}
      />
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20, paddingBottom: 40 },
  fields: { gap: 16 },
  busy: { opacity: 0.5 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
