import { fetch } from '@react-native-community/netinfo';

export const isOnline = async () => (await fetch()).isConnected !== false;
