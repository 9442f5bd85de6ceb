import { ThemeColors } from '@/core/themeColors';
import { PillButton } from '@/ui/base/PillButton';

interface Props {
  label: string;
  checked: boolean;
  onPress: () => void;
}

/** One of several answers to a question of the form; the chosen one is filled. */
export const OptionButton = ({ checked, ...button }: Props) => (
  <PillButton
    {...button}
    checked={checked}
    outlined={!checked}
    color={checked ? ThemeColors.accent : ThemeColors.grayDark7}
    style={{ marginHorizontal: 0 }}
  />
);
