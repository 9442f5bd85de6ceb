import { View } from 'react-native';

/** Space between two blocks. */
export const Separator = ({ height }: { height: number }) => <View style={{ height }} />;
