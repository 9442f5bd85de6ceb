import AsyncStorage from '@react-native-async-storage/async-storage';

/** Small texts in the device's plain storage: nothing secret belongs here. */
export const records = {
  read: (key: string) => AsyncStorage.getItem(key),
  write: (key: string, text: string) => AsyncStorage.setItem(key, text),
  clear: () => AsyncStorage.clear(),
};
