import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBackOrHome, navigateToLogin } from '@/core/navigation';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { NoContent } from '@/ui/base/NoContent';
import { Navbar } from '@/ui/frame/Navbar';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';

const backIcon = <FontAwesome name="angle-left" size={30} color={ThemeColors.white} />;

/** Stands for the features that this school does not have yet. */
export function NoContentScreen() {
  const logged = useSelector((state: CoreState) => state.user.logged);
  // A visitor who begins at such a feature goes on to the sign-in.
  const goBack = logged ? navigateToBackOrHome : navigateToLogin;
  useHardwareBack(goBack);
  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <Navbar item_left={backIcon} leftLabel="Volver" onPressLeft={goBack} />
      <View style={[GlobalStyles.container, GlobalStyles.xy_center]}>
        <NoContent />
      </View>
    </View>
  );
}
