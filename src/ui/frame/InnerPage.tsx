import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';

import { NavbarInternal } from './NavbarInternal';

interface Props extends ComponentProps<typeof NavbarInternal> {
  children: ReactNode;
}

/** A page that a module's main screen leads to, under a bar that leads back. */
export const InnerPage = ({ children, ...bar }: Props) => (
  <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
    <NavbarInternal {...bar} />
    {children}
  </View>
);
