import { FontAwesome5 } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props {
  /** True while the password is hidden. */
  hidden: boolean;
  onChange?: (hidden: boolean) => void;
}

/** Shows or hides a password. */
export const EyeButton = ({ hidden, onChange }: Props) => (
  <Tap
    label={hidden ? 'Mostrar contraseña' : 'Ocultar contraseña'}
    onPress={() => onChange?.(!hidden)}
    style={{ marginRight: 5, padding: 10 }}
  >
    <FontAwesome5 name={hidden ? 'eye' : 'eye-slash'} size={20} color="#929394" />
  </Tap>
);
