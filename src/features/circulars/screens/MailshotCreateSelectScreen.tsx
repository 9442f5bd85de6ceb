/*
 * Offers two buttons, one leading to the form for a folder and the other to the form for a
 * circular. Neither passes a folder id along, so what is created from here is not placed inside an
 * existing folder: the request for a new folder then omits its `folder` query, and the circular's
 * `folder_note` stays undefined.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { PillButton } from '@/ui/base/PillButton';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useMenuNames } from '@/ui/hooks/useModuleNames';

const { MAILSHOTS, MAILSHOTS_CREATE, MAILSHOTS_CREATE_FOLDER } = RouteNames;

/** Asks whether a folder or a circular is to be added to the module. */
export function MailshotCreateSelectScreen() {
  const { name_plural, name_singular } = useMenuNames(MAILSHOTS);
  return (
    <InnerPage title={name_plural} onPressLeft={navigateToBack}>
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
    </InnerPage>
  );
}

const styles = StyleSheet.create({ choices: { gap: 20, padding: 20, paddingTop: 30 } });
