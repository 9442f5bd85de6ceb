import { View } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';

/** Shown for a moment between two features, so that the next one opens anew. */
export const WhiteScreen = () => <View style={[GlobalStyles.container, GlobalStyles.bg_white]} />;
