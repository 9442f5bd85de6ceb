import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from './GlobalStyles';
import { FontAwesome } from './icons';
import { PillButton } from './PillButton';
import { Spinner } from './Spinner';
import { Tap } from './Tap';

interface Props {
  /** The last load failed. */
  show?: boolean;
  /** What the small form says, when it is not about the connection. */
  message?: string;
  /** A load is under way. */
  loading?: boolean;
  /** Tries again. */
  action?: () => void;
  /** The large form, which also leads to the access QR. */
  showModalQR?: boolean;
  showQR?: () => void;
}

const nothing = () => {};

/** Says that the school's server could not be reached, and offers to try again. */
export function ConnectionErrorView({
  show = false,
  message = 'No estas conectado, comprueba tu conexión',
  loading = false,
  action = nothing,
  showModalQR = false,
  showQR = nothing,
}: Props) {
  if (!loading && !show) return null;
  return (
    <View>
      {loading && <Spinner style={styles.spinner} />}
      {show &&
        (showModalQR ? (
          <LargeCard action={action} showQR={showQR} />
        ) : (
          <Strip message={message} action={action} />
        ))}
    </View>
  );
}

const LargeCard = ({ action, showQR }: { action: () => void; showQR: () => void }) => (
  <View style={styles.card}>
    <Text style={styles.heading}>¡Oh no!</Text>
    <Text style={styles.heading}>Parece que no estás conectado</Text>
    <Text style={styles.explanation}>
      Verifica tu conexión a internet o si necesitas acceder a la función del código QR, puedes
      hacerlo sin conexión.
    </Text>
    <PillButton
      label="Reconectar"
      color={ThemeColors.green}
      onPress={action}
      style={GlobalStyles.mx_70}
    />
    <Tap onPress={showQR} style={styles.qr}>
      <Text style={styles.qrText}>Escanear código QR</Text>
    </Tap>
  </View>
);

const Strip = ({ message, action }: { message: string; action: () => void }) => (
  <View style={styles.strip}>
    <Text style={styles.text}>{message}</Text>
    <Tap onPress={action} style={styles.retry}>
      <FontAwesome name="refresh" size={20} color={ThemeColors.grayDark7} />
      <Text style={[styles.text, GlobalStyles.fw_medium]}>Reintentar</Text>
    </Tap>
  </View>
);

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark7 };
const box = {
  ...GlobalStyles.shadow_bottom,
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: ThemeColors.grayLight7,
  backgroundColor: ThemeColors.white,
};

const styles = StyleSheet.create({
  /** On a plate of its own, as a school's pictures may have the spinner's colour. */
  spinner: {
    alignSelf: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ThemeColors.white,
  },
  card: { ...box, marginHorizontal: 15, paddingVertical: 20, borderRadius: 20 },
  heading: {
    ...text,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_medium,
    ...GlobalStyles.text_center,
  },
  explanation: {
    ...text,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    margin: 20,
    marginTop: 15,
  },
  qr: { ...GlobalStyles.xy_center, ...GlobalStyles.mx_70, height: 65 },
  qrText: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_medium, color: ThemeColors.green },
  strip: { ...box, minHeight: 100 },
  text: { ...text, ...GlobalStyles.fz_12, padding: 10 },
  retry: { flexDirection: 'row', alignItems: 'center', padding: 10 },
});
