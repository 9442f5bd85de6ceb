/*
 * Shows the access code as a card with a line of text, a picture and a way back. The address of
 * the picture comes from the store through accessQrPicture, and the screen itself asks the server
 * for nothing but what CachedImage may need to show it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { navigateToBack } from '@/core/navigation';
import { accessQrPicture } from '@/core/session/accessQr';
import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';

const TO_SCAN = 'Escanea este codigo QR para acceder';
/**
 * Tells the user how to get a code instead of leaving the card empty.
 */
const NO_CODE =
  'Aún no hay un código QR en este dispositivo. Ingresa y abre tu perfil cuando tengas conexión.';

/** The code that opens the school's doors. It needs no connection once its picture was fetched. */
export function AccessQrScreen() {
  // Both the text and the picture hang on this one value, so nobody is told to scan a code that is
  // not there.
  const uri = useSelector(accessQrPicture);
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <Tap label="Cerrar" onPress={navigateToBack} style={styles.close}>
          <FontAwesome name="close" size={22} color={ThemeColors.grayDark7} />
        </Tap>
        <Text style={styles.text}>{uri ? TO_SCAN : NO_CODE}</Text>
        {uri && (
          <CachedImage
            source={{ uri }}
            alt="Código QR de acceso"
            resizeMode="contain"
            style={styles.code}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The code fills the card up to 300 wide, and the aspect ratio keeps it square: with 280 free it
 * is 280 by 280, with 400 free it is 300 by 300.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 15, backgroundColor: ThemeColors.white },
  card: {
    alignItems: 'center',
    paddingBottom: 25,
    borderWidth: 1,
    borderColor: ThemeColors.outline,
    borderRadius: 10,
  },
  close: { alignSelf: 'flex-end', padding: 12 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.text_center,
    paddingHorizontal: 15,
    color: ThemeColors.grayDark2,
  },
  code: { width: '100%', maxWidth: 300, aspectRatio: 1, marginTop: 15 },
});
