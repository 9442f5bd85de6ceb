import { Platform, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import { storeLinks, thisDevice } from '@/core/school/links';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome5 } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

/** Stays until the user has updated the app. */
export function NewVersionPopup({ is_visible }: { is_visible: boolean }) {
  const school = useSelector((state: CoreState) => state.school);
  const os = Platform.OS === 'ios' ? 'ios' : 'android';
  const device = { ...thisDevice(), os } as const;
  // A phone of another maker can do with the platform's own store.
  const [store] = [device, { os }].flatMap((one) => storeLinks(school, one));
  return (
    <NoticeWindow
      visible={is_visible}
      icon="exclamation-circle"
      title="¡Nueva versión disponible!"
      text="Para continuar, actualiza la app y disfruta de mejoras increíbles."
    >
      <Tap
        label="Actualizar"
        role="link"
        onPress={() => openLink(store?.address ?? '')}
        style={styles.button}
      >
        <Text style={styles.label}>Actualizar</Text>
        {store && (
          <View style={styles.badge}>
            <FontAwesome5 name={store.glyph as never} size={18} color={ThemeColors.white} />
            <Text style={styles.store}>{store.label}</Text>
          </View>
        )}
      </Tap>
    </NoticeWindow>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold };

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ThemeColors.accent,
  },
  label: { ...text, color: ThemeColors.accent },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: ThemeColors.black,
  },
  store: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.white },
});
