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
  /** What the field says while nothing is chosen; then it is the heading of the list too. */
  placeholder?: string;
  items: Item[];
  /** Several can be chosen: the list stays open. */
  multi?: boolean;
  chosen?: Id | readonly Id[];
  loading?: boolean;
  /** The user wants to see the list. */
  onOpen?: () => void;
  onPick: (item: Item) => void;
}

/** What the school's server lists by name, as an entry of a form. */
export function ChoiceField<Item extends Named>({
  label,
  placeholder = '',
  items,
  multi = false,
  chosen = [],
  loading = false,
  onOpen,
  onPick,
}: Props<Item>) {
  const [isOpen, setOpen] = useState(false);
  const isChosen = ({ id }: { id: Id }) => [chosen].flat().some((one) => sameId(one, id));
  const names = items.filter(isChosen).map(({ name }) => name);
  const text = names.join(', ') || placeholder;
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
        onPress={() => {
          onOpen?.();
          setOpen(true);
        }}
      />
      <ChoiceWindow
        label={placeholder || label}
        visible={isOpen}
        items={items.map((item) => ({ id: item.id, label: item.name ?? '', item }))}
        multi={multi}
        isSelected={isChosen}
        onChoose={({ item }) => {
          setOpen(multi);
          onPick(item);
        }}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}
