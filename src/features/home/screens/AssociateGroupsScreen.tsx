import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { emit } from '@/core/announcements';
import type { PublicGroup } from '@/core/common/requests';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Standstill } from '@/ui/base/Standstill';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';
import { useOpenForm } from '@/ui/hooks/useOpenForm';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useWayBack } from '@/ui/hooks/useWayBack';

import * as InterestSteps from '../interests';

/** The user chooses interests: at the first sign-in, and later from the profile. */
export function AssociateGroupsScreen() {
  const { is_edit = false } = useParams(RouteNames.HOME_ASSOCIATE_GROUPS);
  const color = useSelector(({ school }: CoreState) => school.secondary_color);
  const { getPublicGroups, refreshUser, saveInterests } = useActions(InterestSteps);
  const goBack = useWayBack();

  useEffect(() => refreshUser(() => emit('notificationCountReload')), [refreshUser]);

  const ask: AskPage<PublicGroup> = async (_, page, signal) =>
    (await getPublicGroups(page, signal)).data;
  const pages = usePages(ask, { autoload: true });
  /** What the user has changed, by the ids of the groups. */
  const [changed, setChanged] = useState<Record<Id, boolean>>({});
  useOpenForm(Object.keys(changed).length > 0);
  const groups = pages.items.map(({ id, name, inside }) => ({
    id,
    name,
    selected: changed[id] ?? inside,
  }));

  const [saving, save] = useBusy(async () => {
    await saveInterests(
      groups.map(({ id, selected }) => ({ id, selected })),
      !is_edit,
    );
    goBack();
  });

  return (
    <ScrollView style={GlobalStyles.bg_white} contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={[styles.title, { color }]}>
        ¿Cuales son tus intereses?
      </Text>
      <Standstill value={saving}>
        <View style={styles.groups}>
          {groups.map(({ id, name, selected }) => (
            <Tap
              key={id}
              role="checkbox"
              state={{ checked: selected }}
              onPress={() => setChanged((now) => ({ ...now, [id]: !selected }))}
              style={[styles.group, selected && { backgroundColor: color }]}
            >
              <Text style={styles.name}>{name}</Text>
            </Tap>
          ))}
        </View>
      </Standstill>
      <ConnectionErrorView
        loading={pages.loading && !pages.hasMore}
        show={pages.failed}
        action={pages.retry}
      />
      {pages.hasMore && (
        <PillButton
          label="Cargar más"
          color={ThemeColors.grayDark2}
          busy={pages.loading}
          onPress={pages.loadMore}
          style={styles.button}
        />
      )}
      <PillButton
        label={is_edit ? 'Guardar' : 'Siguiente'}
        busy={saving}
        onPress={save}
        style={styles.button}
      />
    </ScrollView>
  );
}

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fw_bold, ...GlobalStyles.text_center };

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15, paddingTop: 60, paddingBottom: 40 },
  title: { ...text, ...GlobalStyles.fz_18 },
  groups: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  group: {
    ...GlobalStyles.xy_center,
    width: '48.5%',
    minHeight: 60,
    padding: 10,
    borderRadius: 30,
    backgroundColor: ThemeColors.grayDark2,
  },
  name: { ...text, ...GlobalStyles.fz_14, color: ThemeColors.white },
  button: { marginHorizontal: 0 },
});
