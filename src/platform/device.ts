/*
 * Tells the device's brand, in lower case, and its model name.
 */
import * as Device from 'expo-device';

export const deviceBrand = () => Device.brand?.toLowerCase();

export const deviceModel = () => Device.modelName;
