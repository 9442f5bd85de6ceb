/*
 * Draws a placeholder page with a back button in its bar.
 */
import { View } from 'react-native';

import { navigateTo, navigateToBack, rootNavigation } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { FontAwesome } from '@/ui/icons';
import { Navbar } from '@/ui/Navbar';
import { NoContent } from '@/ui/NoContent';

const backIcon = <FontAwesome name="angle-left" size={30} color={ThemeColors.white} />;

/**
 * Falls back to the home screen when there is no history, as when this screen was the first one
 * opened; otherwise the button would have nowhere to go.
 */
const goBack = () => (rootNavigation.canGoBack() ? navigateToBack() : navigateTo(RouteNames.HOME));

/** Stands for the features that this school does not have yet. */
export const NoContentScreen = () => (
  <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
    <Navbar item_left={backIcon} leftLabel="Volver" onPressLeft={goBack} />
    <View style={[GlobalStyles.container, GlobalStyles.xy_center]}>
      <NoContent />
    </View>
  </View>
);
