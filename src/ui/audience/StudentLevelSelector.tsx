/*
 * Renders the school's levels, their grades and the groups in them as nested branches, with tick
 * rows for the groups at the bottom. All state sits in the `tree` that is passed in: the
 * components read it by path and report each press back to it. A path is the list of ids from the
 * level downwards, so the same `Branch` serves both levels and grades.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Section as TreeSection } from '@/core/common/requests';
import { ThemeColors } from '@/core/themeColors';

import { ConnectionErrorView } from '../base/ConnectionErrorView';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Spinner } from '../base/Spinner';
import { Tap } from '../base/Tap';
import { TickRow } from '../fields/TickRow';

import { Section } from './Section';
import type { LevelTree, TreePath } from './useLevelTree';

interface Props {
  /** The state, from `useLevelTree`. */
  tree: LevelTree;
}

/** Chooses groups of the school's levels and grades, and which of their members are meant. */
export function StudentLevelSelector({ tree }: Props) {
  // The empty path stands for the root, whose children are the levels.
  const { loading, failed, children: levels } = tree.branch([]);
  // The effect event lets the effect run once on mount and still call the current `loadLevels`,
  // without listing it as a dependency that would load again whenever the function changes.
  const loadLevels = useEffectEvent(tree.loadLevels);
  useEffect(() => loadLevels(), []);

  // Without levels the caption is left out too: this covers the time of loading, a failure with
  // its retry, and a school that has none.
  if (levels.length === 0)
    return <ConnectionErrorView loading={loading} show={failed} action={() => tree.retry([])} />;
  return (
    <Section label="Grupos Academicos:">
      {levels.map((level) => (
        <Branch key={level.id} tree={tree} path={[level.id]} name={level.name}>
          {(grade) => (
            <Branch key={grade.id} tree={tree} path={[level.id, grade.id]} name={grade.name}>
              {(group) => (
                <Group
                  key={group.id}
                  tree={tree}
                  path={[level.id, grade.id, group.id]}
                  group={group}
                />
              )}
            </Branch>
          )}
        </Branch>
      ))}
    </Section>
  );
}

interface BranchProps extends Props {
  /**
   * The ids from the root to this branch: `[11]` is a level, `[11, 21]` a grade within it.
   */
  path: TreePath;
  name: string;
  /**
   * Called for each loaded child, and only while the branch is open, so deeper branches are not
   * rendered before they are needed.
   */
  children: (child: TreeSection) => ReactNode;
}

function Branch({ tree, path, name, children }: BranchProps) {
  // The loaded entries are renamed to `inside` because `children` is already the function that
  // renders them.
  const { open, loading, failed, children: inside } = tree.branch(path);
  // One id in the path means a level, which lacks grades; with two it is a grade, which lacks
  // groups. The text appears only after a load that did not fail, so an error is never shown as
  // emptiness.
  const nothing = path.length === 1 ? 'No hay contenido' : 'No hay grupos disponibles';
  return (
    <View style={styles.branch}>
      <Tap
        label={name}
        state={{ expanded: open, busy: loading }}
        onPress={() => tree.toggleBranch(path)}
        style={styles.row}
      >
        <Text style={[styles.text, GlobalStyles.container]}>{name}</Text>
        {loading ? (
          <Spinner />
        ) : (
          <FontAwesome
            name={open ? 'caret-up' : 'caret-down'}
            size={20}
            color={ThemeColors.grayDark7}
          />
        )}
      </Tap>
      {open && !loading && (
        <View style={styles.inside}>
          {failed && <ConnectionErrorView show action={() => tree.retry(path)} />}
          {inside.map(children)}
          {!failed && inside.length === 0 && <Text style={styles.text}>{nothing}</Text>}
        </View>
      )}
    </View>
  );
}

interface GroupProps extends Props {
  path: TreePath;
  group: TreeSection;
}

function Group({ tree, path, group }: GroupProps) {
  // One record holds both the tick of the group, under `selected`, and those of its kinds of
  // members. With `selected` and `Padres` set, the row and its nested "Padres" entry are both
  // ticked.
  const kinds = tree.kindsOf(path);
  return (
    <TickRow
      label={group.name}
      checked={Boolean(kinds.selected)}
      onPress={() => tree.toggleKind(path, 'selected')}
      nested={tree.kindsIn(group).map(([kind, label]) => ({
        label,
        checked: Boolean(kinds[kind]),
        onPress: () => tree.toggleKind(path, kind),
      }))}
    />
  );
}

const styles = StyleSheet.create({
  branch: { ...GlobalStyles.outlined, marginBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 12,
  },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
  inside: { paddingHorizontal: 10, paddingBottom: 8 },
});
