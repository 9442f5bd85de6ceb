import type { ReactNode } from 'react';
import { View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';
import { InnerPage } from '../frame/InnerPage';
import { MenuTools } from '../menu/MenuTools';
import type { MenuEntry } from '../menu/PopoverMenu';

interface Props {
  title: string;
  onBack: () => void;
  /** Controls beside the menu of the options. */
  controls?: ReactNode;
  options?: MenuEntry[];
  /** What was chosen in the menu is under way. */
  busy?: boolean;
  children: ReactNode;
}

/** The page of one publication. */
export const DetailPage = ({
  title,
  onBack,
  controls,
  options = [],
  busy = false,
  children,
}: Props) => (
  <InnerPage
    title={title}
    onPressLeft={onBack}
    custom_right={!busy}
    loading={busy}
    item_right={
      <View style={GlobalStyles.fd_row}>
        {controls}
        {options.length > 0 && <MenuTools items={options} />}
      </View>
    }
  >
    {children}
  </InnerPage>
);
