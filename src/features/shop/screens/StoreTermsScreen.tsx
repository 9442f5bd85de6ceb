/*
 * Sets the `FILLER` sample under a title in a scrolling white page; it holds no state and asks for
 * nothing itself.
 */
import { View } from 'react-native';

import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';

import { BackTitle } from '../components/BackTitle';
import { Line } from '../components/texts';
import { FILLER } from '../samples';

export const StoreTermsScreen = () => (
  <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
    <KeyboardScroll contentStyle={{ gap: 20, padding: 20 }}>
      <BackTitle title="TERMINOS Y CONDICIONES" />
      <Line>{FILLER}</Line>
    </KeyboardScroll>
  </View>
);
