import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { LoginStrings } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { EyeButton } from '@/ui/fields/EyeButton';
import { useBusy } from '@/ui/hooks/useBusy';

import { useHomeOnBack } from '../useHomeOnBack';

/** Makes sure that it is the user who wants another password. */
export function ProfileValidateScreen() {
  const username = useSelector(({ user }: CoreState) => user.profile.username ?? '');
  const { cover_image, header_image } = useSelector(({ school }: CoreState) => school);
  const { postLoginConfirmation } = useActions();
  const [password, setPassword] = useState('');
  const [seePassword, setSeePassword] = useState(true);
  const navigation = useNavigation();
  useHomeOnBack();

  const [loading, confirm] = useBusy(async () => {
    const { status } = await postLoginConfirmation({ username, password });
    if (!navigation.isFocused()) return;
    if (status === 'success') navigateTo(RouteNames.PROFILE_EDIT, { ok: true });
    else showAlert(LoginStrings.LOGIN_ALERT_TITLE, 'Contraseña incorrecta');
  });

  return (
    <CachedImage
      source={pictureOf(cover_image)}
      style={[GlobalStyles.container, GlobalStyles.bg_white]}
    >
      <CachedImage source={pictureOf(header_image)} style={GlobalStyles.navbar_wrapper} />
      <KeyboardScroll contentStyle={styles.content}>
        <View style={styles.card}>
          <Text style={styles.text}>
            Por tu seguridad, debes ingresar tu contraseña actual para crear una nueva.
          </Text>
          <View style={styles.field}>
            <TextInput
              value={password}
              onChangeText={setPassword}
              onSubmitEditing={confirm}
              placeholder="Contraseña"
              placeholderTextColor={ThemeColors.grayDark7}
              accessibilityLabel="Contraseña"
              secureTextEntry={seePassword}
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="current-password"
              textContentType="password"
              style={styles.input}
            />
            <EyeButton hidden={seePassword} onChange={setSeePassword} />
          </View>
          <PillButton label="CONTINUAR" busy={loading} onPress={confirm} />
          <PillButton outlined label="REGRESAR" onPress={navigateToBack} />
        </View>
      </KeyboardScroll>
    </CachedImage>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  card: { gap: 15, padding: 20, borderRadius: 10, backgroundColor: ThemeColors.white },
  text: { ...text, ...GlobalStyles.text_center },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 10,
    paddingLeft: 15,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 25,
  },
  input: { ...text, flex: 1, minWidth: 0, height: 44 },
});
