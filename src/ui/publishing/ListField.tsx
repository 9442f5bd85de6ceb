import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { NoContent } from '../base/NoContent';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';
import { SheetWindow } from '../windows/SheetWindow';

import { ChoiceRow } from './ChoiceRow';
import { FieldCaption } from './FieldCaption';

interface Props<Item> {
  label: string;
  /** What the field says while nothing is chosen. */
  placeholder: string;
  /** The heading of the list. */
  title?: string;
  chosen?: string;
  items: Item[];
  loading?: boolean;
  /** Whether the list can open yet; it tells the user why not. */
  mayOpen?: () => boolean;
  renderItem: (item: Item) => ReactNode;
  onPick: (item: Item) => void;
}

/** A choice of a form whose list opens in a window, with rows that say more than a name. */
export function ListField<Item extends { id: Id }>({
  label,
  placeholder,
  title = placeholder,
  chosen,
  items,
  loading = false,
  mayOpen = () => true,
  renderItem,
  onPick,
}: Props<Item>) {
  const [isOpen, setOpen] = useState(false);
  const text = chosen || placeholder;
  const pick = (item: Item) => {
    setOpen(false);
    onPick(item);
  };
  return (
    <View>
      {chosen && <FieldCaption>{label}</FieldCaption>}
      <ChoiceRow
        label={`${label}: ${text}`}
        text={text}
        icon={
          loading ? (
            <Spinner />
          ) : (
            <FontAwesome name="caret-down" size={20} color={ThemeColors.green} />
          )
        }
        onPress={() => setOpen(mayOpen())}
      />
      <SheetWindow title={title} visible={isOpen} onClose={() => setOpen(false)}>
        {items.map((item) => (
          <Tap key={item.id} onPress={() => pick(item)} style={GlobalStyles.hr_xs}>
            {renderItem(item)}
          </Tap>
        ))}
        {items.length === 0 && (loading ? <Spinner /> : <NoContent />)}
      </SheetWindow>
    </View>
  );
}
