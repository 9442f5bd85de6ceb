import { useState } from 'react';

import type { LevelGroup, MemberKinds } from '@/core/audience';
import type { Section } from '@/core/common/requests';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';

export interface LevelTreeOptions {
  /** Each group brings its own kinds of members; else they are teachers, students and parents. */
  free_roles?: boolean;
  /** The groups that were chosen before. */
  inputData?: { group: Id; roles?: { name: string }[] }[];
  exclude_not_rol_active?: boolean;
}

interface Branch {
  open: boolean;
  loading: boolean;
  /** The last load brought nothing, for want of an answer. */
  failed: boolean;
  children: Section[];
}

/** The ids that lead to a level, to a grade of it, or to a group of that. */
export type TreePath = readonly Id[];

const closed: Branch = { open: false, loading: false, failed: false, children: [] };
const KINDS = { teachers: 'Profesores', students: 'Estudiantes', parents: 'Padres' };
const keyOf = (path: TreePath) => path.join('/');

const meansSomebody = ({ selected, ...kinds }: MemberKinds) => Object.values(kinds).includes(true);

/** The school's levels, grades and groups, each loaded when it is first opened, and the choice. */
export function useLevelTree({
  free_roles = true,
  inputData = [],
  exclude_not_rol_active = false,
}: LevelTreeOptions = {}) {
  const { getSectionStudentLevel, getSectionGrade, getSectionGroups } = useActions();
  const [branches, setBranches] = useState<Record<string, Branch>>({});
  const [ticks, setTicks] = useState<Record<string, MemberKinds>>({});

  const branch = (path: TreePath) => branches[keyOf(path)] ?? closed;
  const change = (path: TreePath, news: Partial<Branch>) =>
    setBranches((now) => {
      const key = keyOf(path);
      return { ...now, [key]: { ...closed, ...now[key], ...news } };
    });

  const ask = ([level, grade]: TreePath) => {
    if (level === undefined) return getSectionStudentLevel();
    if (grade === undefined) return getSectionGrade(level);
    return getSectionGroups(level, grade, 1, exclude_not_rol_active);
  };

  const load = async (path: TreePath) => {
    change(path, { loading: true, failed: false });
    const { data } = await ask(path);
    change(path, { loading: false, failed: !data, children: data?.results ?? [] });
  };

  const kindsOf = (path: TreePath): MemberKinds => {
    const chosenBefore = inputData.find(({ group }) => sameId(group, path[2]));
    return (
      ticks[keyOf(path)] ?? {
        selected: Boolean(chosenBefore),
        ...Object.fromEntries(chosenBefore?.roles?.map(({ name }) => [name, true]) ?? []),
      }
    );
  };

  const asChosen = (group: Section, kinds: MemberKinds): LevelGroup => {
    if (free_roles) return { ...group, selected_type_user: kinds };
    const { teachers = false, students = false, parents = false } = kinds;
    return { id: group.id, teachers, students, parents };
  };

  const kindsIn = ({ types_of_users = [] }: Section): [kind: string, label: string][] =>
    free_roles ? types_of_users.map((name) => [name, name]) : Object.entries(KINDS);

  const chosen = branch([]).children.flatMap((level) =>
    branch([level.id]).children.flatMap((grade) =>
      branch([level.id, grade.id]).children.flatMap((group) => {
        const kinds = kindsOf([level.id, grade.id, group.id]);
        return kinds.selected ? [{ group, kinds }] : [];
      }),
    ),
  );

  return {
    /** The chosen groups, as far as their grades have been opened. */
    groups: chosen.map(({ group, kinds }) => asChosen(group, kinds)),
    /** The first chosen group that reaches nobody, as none of the kinds that it offers is ticked. */
    unreached: chosen.find(({ group, kinds }) => kindsIn(group).length > 0 && !meansSomebody(kinds))
      ?.group,
    branch,
    kindsOf,
    /** The kinds of members that a group offers, each with its label. */
    kindsIn,
    /** Asks for the levels, unless they are there. */
    loadLevels: () => {
      const { loading, children } = branch([]);
      if (!loading && children.length === 0) void load([]);
    },
    /** Asks again for what is inside a branch. */
    retry: (path: TreePath) => void load(path),
    toggleBranch: (path: TreePath) => {
      change(path, { open: !branch(path).open });
      if (!branches[keyOf(path)]) void load(path);
    },
    /** Chooses a group or a kind of its members. */
    toggleKind: (path: TreePath, kind: string) => {
      const kinds = kindsOf(path);
      setTicks((now) => ({ ...now, [keyOf(path)]: { ...kinds, [kind]: !kinds[kind] } }));
    },
  };
}

export type LevelTree = ReturnType<typeof useLevelTree>;
