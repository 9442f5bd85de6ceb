/*
 * Renders the choice of what a notification opens: a menu of targets and, below it, either a
 * search for one content item or a text input for each field of the target. The parent holds the
 * choice, and each edit goes up through onChange as a whole new TargetChoice. Picking a target
 * builds a fresh choice with choiceOf, while later edits copy the present one and replace only its
 * content or one field. ContentField keeps the search word to itself and reports only the item
 * that was picked.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { SelectMenuLabel } from '@/ui/fields/SelectMenuLabel';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useChoices } from '@/ui/hooks/useChoices';

import { choiceOf, picksContent, type TargetChoice } from '../notificationForm';
import * as NotificationsActions from '../requests';
import type { NotificationTarget, TargetContent } from '../requests';

interface Props {
  choice: TargetChoice;
  onChange: (choice: TargetChoice) => void;
}

/** Chooses what a notification opens, and the item or the values that this needs. */
export function TargetField({ choice, onChange }: Props) {
  const { getNotificationRoutes } = useActions(NotificationsActions);
  const { items, loading } = useChoices(
    getNotificationRoutes,
    'Ha ocurrido un error cargando los tipos de acciones permitidas',
  );
  // target stays undefined until something is picked; fields is then empty too, so only the menu
  // is drawn.
  const { target, fields } = choice;
  // The same entry again begins with empty fields too.
  const [round, setRound] = useState(0);
  return (
    <View>
      <SelectMenuLabel
        label="Ir a"
        placeholder="Ir a"
        loading={loading}
        items={items.map((one, id) => ({ id, label: one.name, target: one }))}
        onChange={([chosen]) => {
          // A change without an entry leaves the present choice as it is.
          if (!chosen) return;
          // The round is part of the keys below, so the search and the inputs are mounted anew: "0
          // url" becomes "1 url". Without it, picking the same target twice would keep the typed
          // text on screen while the choice is already reset.
          setRound(round + 1);
          onChange(choiceOf(chosen.target));
        }}
      />
      {target && picksContent(target) && (
        <ContentField
          key={round}
          target={target}
          chosen={choice.content}
          onChoose={(content) => onChange({ ...choice, content })}
        />
      )}
      {fields.map((field) => (
        <TextInputLabel
          key={`${round} ${field.key}`}
          label={field.label}
          placeholder={field.placeholder}
          value={field.value}
          changeValue={(value) =>
            onChange({
              ...choice,
              fields: fields.map((one) => (one.key === field.key ? { ...one, value } : one)),
            })
          }
        />
      ))}
    </View>
  );
}

interface ContentProps {
  target: NotificationTarget;
  /**
   * Only its presence matters here: it keeps the menu on screen when a later search finds nothing.
   */
  chosen?: TargetContent;
  onChoose: (content: TargetContent) => void;
}

/** Finds the item that a notification opens. The chosen one stays while the user searches on. */
function ContentField({ target, chosen, onChoose }: ContentProps) {
  const { getNotificationRoutesSearch } = useActions(NotificationsActions);
  const [word, setWord] = useState('');
  // Taken apart so that the callback below depends on the single values and not on the identity of
  // the target object.
  const { content_type_name, route, instance } = target;
  // Gets a new identity when the word or a value of the target changes, not at each render. The
  // first query goes out with an empty word.
  const ask = useCallback(
    () =>
      getNotificationRoutesSearch({
        word,
        content_type: content_type_name ?? '',
        route,
        instance: instance ?? '',
      }),
    [getNotificationRoutesSearch, word, content_type_name, route, instance],
  );
  const { items, loading } = useChoices(ask, 'Ha ocurrido un error cargando el contenido');
  return (
    <View>
      <TextInputLabel label="Buscar" changeValue={setWord} />
      {items.length === 0 && !loading && !chosen ? (
        <Text style={styles.nothing}>No hay resultados</Text>
      ) : (
        <SelectMenuLabel
          label="Seleccionar:"
          placeholder="Seleccionar"
          loading={loading}
          items={items.map((item) => ({ ...item, id: item.pk, label: item.name }))}
          onChange={([item]) => item && onChoose(item)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    paddingVertical: 20,
    color: ThemeColors.grayDark7,
  },
});
