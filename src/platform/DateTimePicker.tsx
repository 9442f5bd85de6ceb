/*
 * Offers one picker in two forms, chosen once when the module loads. On Android an effect opens
 * the system's dialog and the component itself draws nothing; elsewhere wheels stand in a window
 * at the bottom of the screen. Both wait for their turn among the app's windows, one through
 * `useTurn`, the other through `QueuedModal`.
 */
import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';

import { QueuedModal, useTurn } from './QueuedModal';

export interface DateTimePickerProps {
  mode: 'date' | 'time';
  value: Date;
  /**
   * The wheels stay open after either callback until the owner sets this to false.
   */
  visible: boolean;
  onConfirm: (picked: Date) => void;
  onCancel: () => void;
}

const ACCEPT = 'Aceptar';
const CANCEL = 'Cancelar';

/** The package's own component would open its dialog again each time the screen is drawn. */
function AndroidPicker(props: DateTimePickerProps) {
  const { mode, visible } = props;
  const { isOpen } = useTurn(visible, 0);
  const confirm = useEffectEvent(props.onConfirm);
  const cancel = useEffectEvent(props.onCancel);
  // Reads the mode and value of the latest render without being a dependency of the effect, so a
  // new `value` does not open the dialog a second time.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode,
      value: props.value,
      positiveButton: { label: ACCEPT },
      negativeButton: { label: CANCEL },
      onValueChange: (_, picked) => confirm(picked),
      onDismiss: () => cancel(),
    }),
  );

  useEffect(() => {
    if (!isOpen) return;
    open();
    // Takes the dialog away when `visible` turns false, the mode changes or the screen goes, since
    // the dialog lives outside React's tree.
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [isOpen, mode]);

  return null;
}

function Wheels({ mode, value, onConfirm, onCancel }: DateTimePickerProps) {
  // Holds the choice until it is accepted, so cancelling leaves the owner's value as it was. A
  // `value` that changes while the wheels stand is not taken over.
  const [picked, setPicked] = useState(value);
  const button = (text: string, onPress: () => void) => (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Text style={styles.buttonText}>{text}</Text>
    </Pressable>
  );
  return (
    <View style={styles.window}>
      <View style={styles.sheet}>
        <View style={styles.buttons}>
          {button(CANCEL, onCancel)}
          {button(ACCEPT, () => onConfirm(picked))}
        </View>
        <NativePicker
          mode={mode}
          value={picked}
          display="spinner"
          locale="es"
          themeVariant="light"
          onValueChange={(_, date) => setPicked(date)}
        />
      </View>
    </View>
  );
}

/**
 * `Wheels` keeps its state inside the window: a closed `Modal` drops its children, so the next
 * opening starts from the current `value`.
 */
const WheelsWindow = (props: DateTimePickerProps) => (
  <QueuedModal
    transparent
    visible={props.visible}
    animationType="slide"
    onRequestClose={props.onCancel}
  >
    <Wheels {...props} />
  </QueuedModal>
);

/** Lets the user pick a day or a time of the device's own time zone. */
export const DateTimePicker = Platform.OS === 'android' ? AndroidPicker : WheelsWindow;

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#00000080' },
  sheet: {
    alignItems: 'center',
    paddingBottom: 30,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: '#FFF',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 20 },
  buttonText: { fontFamily: 'Roboto-Regular', fontSize: 16, fontWeight: 'bold', color: '#B8481C' },
});
