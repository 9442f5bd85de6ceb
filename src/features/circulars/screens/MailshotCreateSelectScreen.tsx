import { ScrollView, StyleSheet, View } from 'react-native';

import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

const { MAILSHOTS, MAILSHOTS_CREATE, MAILSHOTS_CREATE_FOLDER } = RouteNames;

/** Asks whether a folder or a circular is to be added to the module. */
export function MailshotCreateSelectScreen() {
  const { name_plural, name_singular } = useMenuNames(MAILSHOTS);
  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal title={name_plural} onPressLeft={navigateToBack} />
      <ScrollView contentContainerStyle={styles.choices}>
        <PillButton
          label="Crear Carpeta"
          color={ThemeColors.accent}
          onPress={() => navigateTo(MAILSHOTS_CREATE_FOLDER)}
        />
        <PillButton
          label={`Crear ${name_singular}`}
          color={ThemeColors.accent}
          onPress={() => navigateTo(MAILSHOTS_CREATE)}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ choices: { gap: 20, padding: 20, paddingTop: 30 } });
