/*
 * Lets the user tick a gender, loads the clothing for it and offers a size for each item.
 * Everything chosen lives in the form, not here: a gender without clothing means that the items
 * are still loading, and `sizes` maps an item's id to the id of its size. Changing the gender
 * starts the other two afresh.
 */
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { Spinner } from '@/ui/base/Spinner';
import { TickRow } from '@/ui/fields/TickRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { ChoiceField } from '@/ui/publishing/ChoiceField';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import * as RequestActions from '../requests';
import type { FieldProps } from '../useRequestForm';

/** Work clothing: what there is for a gender, each item in one size. */
export function ClothingField({ form, change }: FieldProps) {
  const { getGenders, getClothing } = useActions(RequestActions);
  const { name_plural } = useMenuNames(RouteNames.PERMISSIONS);
  const { data: genders = [], loading, failed, reload } = useAnswer(getGenders);
  const { gender, clothing, sizes } = form;

  const choose = async (id: Id) => {
    // Tapping the ticked gender again unticks it, and then nothing is loaded.
    const chosen = sameId(gender, id) ? undefined : id;
    // The sizes are keyed by the items of the previous gender, so they have to go together with
    // its clothing.
    change({ gender: chosen, clothing: undefined, sizes: {} });
    if (chosen === undefined) return;
    const { data } = await getClothing(chosen);
    if (!data) showAlert(name_plural);
    // The user can have chosen again meanwhile.
    change((now) => {
      // An empty change leaves the form alone. If gender 1 is tapped and then 2, the late answer
      // for 1 finds 2 in the form and is dropped. When the load for the current gender fails, the
      // gender is cleared, which ends the spinner and lets the user tap it again.
      if (now.gender !== chosen) return {};
      return data ? { clothing: data } : { gender: undefined };
    });
  };

  return (
    <View style={styles.field}>
      <View>
        <FieldCaption>Genero</FieldCaption>
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
        <View style={styles.genders}>
          {genders.map(({ id, name }) => (
            <View key={id} style={styles.half}>
              <TickRow label={name} checked={sameId(gender, id)} onPress={() => choose(id)} />
            </View>
          ))}
        </View>
      </View>
      {gender !== undefined && !clothing && <Spinner />}
      {clothing?.map((item) => (
        <ChoiceField
          key={item.id}
          label={item.name}
          placeholder="Escoger talla"
          items={item.sizes.map(({ id, size }) => ({ id, name: String(size) }))}
          chosen={sizes[item.id]}
          onPick={({ id }) => change((now) => ({ sizes: { ...now.sizes, [item.id]: id } }))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 16 },
  genders: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%' },
});
