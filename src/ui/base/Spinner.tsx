import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { ThemeColors } from '@/core/themeColors';

/** Says that something is under way. */
export const Spinner = (look: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel="Cargando" color={ThemeColors.green} {...look} />
);
