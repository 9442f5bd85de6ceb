import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToLogin } from '@/core/navigation';
import type { CoreState } from '@/core/store/store';

import { GlobalStyles } from '../base/GlobalStyles';
import { PillButton } from '../base/PillButton';

/** A visitor's way in, at the foot of what can be read without an account. */
export function SignInBar() {
  const show_register = useSelector(({ school }: CoreState) => school.show_register);
  return (
    <View style={[GlobalStyles.border_top, styles.bar]}>
      <PillButton
        label={show_register ? 'INGRESA O REGÍSTRATE' : 'INGRESA'}
        onPress={navigateToLogin}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { padding: 10 } });
