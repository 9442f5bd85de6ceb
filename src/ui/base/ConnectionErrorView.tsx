/*
 * Shows a spinner, an error form or both, depending on two flags that the caller keeps; with
 * neither it renders nothing. The form is a large card with fixed text, or a strip that picks its
 * text from the caller's message and the session state in the store. The buttons hand control back
 * through the callbacks, except for signing in, which is announced through emit for a listener
 * elsewhere.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { emit } from '@/core/announcements';
import type { CoreState } from '@/core/store/store';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from './GlobalStyles';
import { FontAwesome } from './icons';
import { PillButton } from './PillButton';
import { Spinner } from './Spinner';
import { Tap } from './Tap';

/**
 * Only the strip uses the message; the large card ignores it.
 */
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
  /**
   * Is called only from the large card, so it has no effect without showModalQR.
   */
  showQR?: () => void;
}

/**
 * Stands in for both callbacks, so the buttons are drawn and can be tapped even if the caller
 * passes none.
 */
const nothing = () => {};

/**
 * Says that the school's server could not be reached, or no longer knows the session, and offers a way
 * on.
 */
export function ConnectionErrorView({
  show = false,
  message,
  loading = false,
  action = nothing,
  showModalQR = false,
  showQR = nothing,
}: Props) {
  // Either flag is enough. When a retry runs while the last failure still stands, the spinner
  // appears above the form.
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

/**
 * Used only when no message is given at all: an empty one is kept, as ?? replaces just null and
 * undefined.
 */
const OFFLINE = 'No estas conectado, comprueba tu conexión';

function Strip({ message, action }: Pick<Props, 'message' | 'action'>) {
  // A message from the caller outranks the expired session: with expired true and the message "X"
  // the strip says "X" and offers only the retry, without a message it adds the sign-in.
  const hasExpired = useSelector(({ user }: CoreState) => user.expired) && !message;
  return (
    <View style={styles.strip}>
      <Text style={styles.text}>{hasExpired ? GLOBAL_STRS.EXPIRED : (message ?? OFFLINE)}</Text>
      <View style={styles.ways}>
        {hasExpired && (
          <Way label={GLOBAL_STRS.SIGN_IN} icon="sign-in" onPress={() => emit('signInWanted')} />
        )}
        <Way label="Reintentar" icon="refresh" onPress={action} />
      </View>
    </View>
  );
}

interface WayProps {
  label: string;
  /**
   * Taken from the icon component's own props, so a name that it does not know fails the type
   * check.
   */
  icon: ComponentProps<typeof FontAwesome>['name'];
  onPress?: () => void;
}

const Way = ({ label, icon, onPress }: WayProps) => (
  <Tap onPress={onPress} style={styles.way}>
    <FontAwesome name={icon} size={20} color={ThemeColors.grayDark7} />
    <Text style={[styles.text, GlobalStyles.fw_medium]}>{label}</Text>
  </Tap>
);

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark7 };
/**
 * Spread first into card and strip, so what they set after it wins.
 */
const box = {
  ...GlobalStyles.shadow_bottom,
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: ThemeColors.grayLight7,
  backgroundColor: ThemeColors.white,
};

/**
 * Order matters within the entries: qrText sets its green after the spread of text, whose grey
 * would otherwise win.
 */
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
  strip: { ...box, minHeight: 100, marginVertical: 10 },
  text: { ...text, ...GlobalStyles.fz_12, padding: 10 },
  ways: { flexDirection: 'row', flexWrap: 'wrap' },
  way: { flexDirection: 'row', alignItems: 'center', padding: 10 },
});
