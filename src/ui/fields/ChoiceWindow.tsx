import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { GLOBAL_STRS } from '@/core/strings';
import { ThemeColors } from '@/core/themeColors';

import { Backdrop } from '../base/Backdrop';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';
import { ScreenModal } from '../windows/ScreenModal';

export interface Choice {
  id: Id;
  label: string;
}

interface Props<Item extends Choice> {
  /** The heading. */
  label: string;
  visible: boolean;
  items: Item[];
  multi?: boolean;
  isSelected: (item: Item) => boolean;
  onChoose: (item: Item) => void;
  onClose: () => void;
}

/** The choices of a field, in a window over the page. */
export const ChoiceWindow = <Item extends Choice>({
  label,
  visible,
  items,
  multi = false,
  isSelected,
  onChoose,
  onClose,
}: Props<Item>) => (
  <ScreenModal
    transparent
    label={label}
    visible={visible}
    onRequestClose={onClose}
    animationType="fade"
  >
    <View style={styles.window}>
      <Backdrop onPress={onClose} />
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.heading}>
            {label}
          </Text>
          <Tap label={GLOBAL_STRS.CLOSE} onPress={onClose} style={GlobalStyles.pxy_15}>
            <FontAwesome name="close" size={20} color={ThemeColors.grayDark7} />
          </Tap>
        </View>
        <ScrollView contentContainerStyle={GlobalStyles.pxy_10}>
          {items.map((item) => (
            <Tap
              key={item.id}
              label={item.label}
              role={multi ? 'checkbox' : 'radio'}
              state={{ checked: isSelected(item) }}
              onPress={() => onChoose(item)}
              style={styles.choice}
            >
              <Text style={styles.text}>{item.label}</Text>
              <FontAwesome
                name={isSelected(item) ? 'check-square' : 'square'}
                size={20}
                color={isSelected(item) ? ThemeColors.green : ThemeColors.grayLight7}
              />
            </Tap>
          ))}
          {items.length === 0 && <Text style={styles.text}>{GLOBAL_STRS.NO_DATA}</Text>}
        </ScrollView>
      </View>
    </View>
  </ScreenModal>
);

const styles = StyleSheet.create({
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    color: ThemeColors.grayDark2,
  },
  window: { flex: 1, justifyContent: 'center', paddingVertical: 20, paddingHorizontal: 15 },
  sheet: {
    flexShrink: 1,
    minHeight: 100,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  heading: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_medium,
    flex: 1,
    marginVertical: 20,
    marginLeft: 10,
    color: ThemeColors.grayDark7,
  },
  choice: {
    ...GlobalStyles.hr_xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingVertical: 10,
  },
});
