import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { onHardwareBack } from '@/platform/hardwareBack';

/**
 * For the platform's first screen of a role: as long as it is there, the hardware back button does
 * nothing in the whole stack. In the app's other modules it works as ever.
 */
export function useBackStays() {
  const navigation = useNavigation();
  useEffect(() => onHardwareBack(() => navigation.getParent()?.isFocused() ?? false), [navigation]);
}
