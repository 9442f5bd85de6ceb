import { Text } from 'react-native';

import { requestStyles } from './requestStyles';

/** How long a request lasts; empty as long as its days make no range. */
export const TotalDays = ({ days }: { days: number }) => (
  <Text style={requestStyles.text}>{`Total días: ${days > 0 ? days : ''}`}</Text>
);
