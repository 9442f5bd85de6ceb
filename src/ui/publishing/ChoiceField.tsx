import { useState } from 'react';
import { View } from 'react-native';

import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';

import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { ChoiceWindow } from '../fields/ChoiceWindow';

import { ChoiceRow } from './ChoiceRow';
import { FieldCaption } from './FieldCaption';

interface Named {
  id: Id;
  name?: string;
}

interface Props<Item extends Named> {
  label: string;
  items: Item[];
  chosen?: Item;
  loading?: boolean;
  disabled?: boolean;
  onPick: (item: Item) => void;
}

/** One of the names that the school's server lists, as an entry of a form. */
export function ChoiceField<Item extends Named>({
  label,
  items,
  chosen,
  loading = false,
  disabled,
  onPick,
}: Props<Item>) {
  const [isOpen, setOpen] = useState(false);
  const text = chosen?.name ?? '';
  return (
    <View>
      <FieldCaption>{label}</FieldCaption>
      <ChoiceRow
        text={text}
        label={`${label}: ${text}`}
        icon={
          loading ? (
            <Spinner />
          ) : (
            <FontAwesome name="caret-down" size={20} color={ThemeColors.green} />
          )
        }
        disabled={disabled}
        onPress={() => setOpen(true)}
      />
      <ChoiceWindow
        label={label}
        visible={isOpen}
        items={items.map((item) => ({ id: item.id, label: item.name ?? '', item }))}
        isSelected={({ id }) => sameId(id, chosen?.id)}
        onChoose={({ item }) => {
          setOpen(false);
          onPick(item);
        }}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}
