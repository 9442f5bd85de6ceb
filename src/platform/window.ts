/*
 * Passes on React Native's window size unchanged, as call or hook.
 */
import { Dimensions, useWindowDimensions } from 'react-native';

export const windowSize = () => Dimensions.get('window');

export const useWindowSize = useWindowDimensions;
