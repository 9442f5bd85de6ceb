import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fullName } from '@/core/person';
import type { FoundUser } from '@/core/server/search';
import { ThemeColors } from '@/core/themeColors';

import { AudienceForm, type AudienceFormProps } from '../audience/AudienceForm';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props extends AudienceFormProps {
  label?: string;
}

/** Both arrows are halves of one sign; this brings either to its middle. */
const HALF_ARROW = 10;

const usernameOf = (user: FoundUser) => user.username ?? fullName(user);

/** Narrows who receives a publication; what is chosen counts while the section is closed too. */
export function AudienceSection({ label = '¿Deseas filtrar el contenido?', ...form }: Props) {
  const [open, setOpen] = useState(false);
  const { levels, freeGroups, roles, routes } = form.audience;
  const lists = [levels.groups, freeGroups.items, roles.items, routes.items];
  // A search that finds no groups must not take the open section away.
  if (!open && lists.every((list) => list.length === 0)) return null;
  return (
    <View>
      <Tap state={{ expanded: open }} onPress={() => setOpen(!open)} style={styles.button}>
        <Text style={styles.text}>{label}</Text>
        <FontAwesome
          name={open ? 'sort-up' : 'sort-down'}
          size={20}
          color={ThemeColors.green}
          style={{ marginTop: open ? HALF_ARROW : -HALF_ARROW }}
        />
      </Tap>
      {open && (
        <View style={GlobalStyles.mt_20}>
          <AudienceForm nameOf={usernameOf} multi {...form} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: ThemeColors.grayLight4,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, flex: 1, color: ThemeColors.grayDark2 },
});
