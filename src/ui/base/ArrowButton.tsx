import { GlobalStyles } from './GlobalStyles';
import { FontAwesome } from './icons';
import { Tap } from './Tap';

interface Props {
  to: 'left' | 'right';
  color: string;
  onPress: () => void;
}

/** Turns to the picture before or after the one that is shown. */
export const ArrowButton = ({ to, color, onPress }: Props) => (
  <Tap
    label={to === 'left' ? 'Imagen anterior' : 'Imagen siguiente'}
    onPress={onPress}
    style={[GlobalStyles.xy_center, { width: 44, height: 44 }]}
  >
    <FontAwesome name={`angle-${to}`} size={35} color={color} />
  </Tap>
);
