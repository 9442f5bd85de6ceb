/*
 * Shows one pop-up as a card with a picture, a text under it for one of the types, and a button
 * when a kind of contact is given. The card is sized from the window so that the picture keeps its
 * proportions. The picture and the button run the same handler, which reports the click, opens a
 * page or a contact as the data say, and then dismisses. The close control and the back button
 * dismiss without reporting a click.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { call, openWhatsapp } from '@/core/alerts';
import { targetOf, targets } from '@/core/navigation/targets';
import { pictureOf } from '@/core/server/addresses';
import type { PopupContact, SchoolPopup } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';
import { useWindowSize } from '@/platform/window';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { RoundedButton } from '../base/RoundedButton';
import { Tap } from '../base/Tap';
import { useOpenChat } from '../hooks/useOpenChat';

import { ScreenModal } from './ScreenModal';

interface Props {
  data_popup: SchoolPopup;
  is_visible: boolean;
  dismiss: () => void;
  /** Called when its turn has come. */
  onShow: () => void;
  onClick: () => void;
}

/**
 * Equal numbers here belong to different fields: `TEXT_CARD` to `type`, `OPENS` and `CONTACTS` to
 * `button`, `CALL` and `WHATSAPP` to `type_contact`. One must not be used in place of another.
 */
const TEXT_CARD = 2;
const OPENS = 1;
const CONTACTS = 2;
const CALL = 1;
const WHATSAPP = 2;

const MARGIN = 25;
/** What stands above and below a picture card. */
const AROUND = 130;

/**
 * Has to offer the same cases as `contact` below, or the button would promise something else than
 * it does. A missing type becomes 0, which has no entry, and so falls to "Enviar mensaje".
 */
const contactLabel = ({ type_contact }: PopupContact) =>
  ({ [CALL]: 'Llamar', [WHATSAPP]: 'Whatsapp' })[type_contact ?? 0] ?? 'Enviar mensaje';

/** A pop-up of the school over one of the main screens. */
export function PopUpModal({ data_popup, is_visible, dismiss, onShow, onClick }: Props) {
  const actions = useActions();
  const [, openChat] = useOpenChat();
  const { width, height } = useWindowSize();
  const { type, title, description, image, button, extra_parameters: extra } = data_popup;
  const hasText = type === TEXT_CARD;
  // Width divided by height: lying for a card with text, upright for a picture alone.
  const shape = hasText ? 33 / 23 : 33 / 56;
  // In a window of 400 by 600 a lone picture may be 350 wide by the margins, but (600 - 130) * 33
  // / 56 is about 277, so it gets 277 and a height of 470. At a height of 800 the margins decide,
  // with 350. A card with text is bound by its width only, since it can scroll.
  const cardWidth = Math.min(width - 2 * MARGIN, hasText ? Infinity : (height - AROUND) * shape);

  const contact = ({ type_contact, number_contact = '', user_id }: PopupContact) => {
    if (type_contact === CALL) return call(number_contact);
    if (type_contact === WHATSAPP) return openWhatsapp(number_contact);
    // Reached for every other type. The comparison with `null` lets an id of 0 through; without an
    // id nothing opens.
    if (user_id != null) void openChat(() => actions.getChat(user_id));
  };

  const press = () => {
    // The click is reported first and `dismiss` comes last, whether or not there was anything to
    // open. The chat is not waited for, so the pop-up goes while it may still be loading.
    onClick();
    if (extra && button === OPENS) targetOf(targets, extra)?.(extra, { actions, back: {} });
    if (extra && button === CONTACTS) contact(extra);
    dismiss();
  };

  return (
    <ScreenModal
      transparent
      label={title || 'Anuncio'}
      visible={is_visible}
      animationType="fade"
      onShow={onShow}
      onRequestClose={dismiss}
    >
      <View style={styles.backdrop}>
        <Tap onPress={dismiss} style={styles.close}>
          <Text style={styles.closeText}>{GLOBAL_STRS.CLOSE}</Text>
        </Tap>
        <View style={[styles.card, { width: cardWidth }]}>
          <ScrollView bounces={false}>
            <Tap label={title || 'Ver anuncio'} onPress={press}>
              <CachedImage
                source={pictureOf(image)}
                style={{ width: cardWidth, height: cardWidth / shape }}
              />
            </Tap>
            {hasText && (
              <View style={styles.texts}>
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
                <Text style={styles.text}>{description}</Text>
              </View>
            )}
          </ScrollView>
          {extra?.type_contact != null && (
            <View style={GlobalStyles.pxy_15}>
              <RoundedButton bold label={contactLabel(extra)} handleClick={press} />
            </View>
          )}
        </View>
      </View>
    </ScreenModal>
  );
}

/**
 * The common base of `title` and `text`. It must stand above `styles`, which spreads it as soon as
 * the module loads.
 */
const text = {
  ...GlobalStyles.ff_roboto,
  ...GlobalStyles.text_center,
  color: ThemeColors.grayDark2,
};

/**
 * The right margin of `close` is 25 - 12 = 13; with its padding of 12 the word ends 25 from the
 * edge, in line with a card of full width. `overflow` cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...GlobalStyles.xy_center,
    flex: 1,
    paddingVertical: 20,
    backgroundColor: ThemeColors.black80,
  },
  close: { alignSelf: 'flex-end', marginRight: MARGIN - 12, padding: 12 },
  closeText: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.white },
  card: {
    flexShrink: 1,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: ThemeColors.white,
  },
  texts: { gap: 10, padding: 15 },
  title: { ...text, ...GlobalStyles.fz_20, ...GlobalStyles.fw_bold },
  text: { ...text, ...GlobalStyles.fz_14 },
});
