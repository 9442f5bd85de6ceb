import { GlobalStyles } from './GlobalStyles';
import { FontAwesome } from './icons';
import { Tap } from './Tap';

interface Props {
  to: 'left' | 'right';
  label?: string;
  color: string;
  onPress: () => void;
}

/** Turns to what comes before or after the thing that is shown; pictures, unless the label says else. */
export const ArrowButton = ({
  to,
  label = to === 'left' ? 'Imagen anterior' : 'Imagen siguiente',
  color,
  onPress,
}: Props) => (
  <Tap label={label} onPress={onPress} style={[GlobalStyles.xy_center, { width: 44, height: 44 }]}>
    <FontAwesome name={`angle-${to}`} size={35} color={color} />
  </Tap>
);
