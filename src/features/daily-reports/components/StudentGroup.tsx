/*
 * Shows a group's name with a button that opens and closes its list of students. The request goes
 * through useAnswer, whose result lives in this component and not in the list, so closing the
 * group does not discard it. The parent hears of every press and decides whether opening must ask
 * again; it also knows who has a report today.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { useAnswer } from '@/ui/hooks/useLoad';

import * as DailyReportsActions from '../requests';
import type { ReportGroup, ReportStudent } from '../requests';

import { StudentRow } from './StudentRow';

interface Props {
  group: ReportGroup;
  /** Told of each press on a group; true when the students are to be asked for again. */
  onPress: () => boolean;
  /**
   * Asked for each student at each drawing, so a report written meanwhile shows once the parent
   * draws again, without loading the students anew.
   */
  hasReportToday: (student: Id) => boolean;
  disabled: boolean;
}

/** A group, whose students show when the teacher wants to see them. */
export function StudentGroup({ group, onPress, hasReportToday, disabled }: Props) {
  const { getReportStudents } = useActions(DailyReportsActions);
  // Keeps its identity while the group id and the action are the same, so useAnswer gets a new
  // function only for another group and not at each drawing.
  const ask = useCallback(() => getReportStudents(group.id), [getReportStudents, group.id]);
  const { data, loading, failed, reload } = useAnswer(ask);
  const [isOpen, setOpen] = useState(false);
  // The answer is filtered by group before it is drawn, so a student of another group in it gets
  // no row. The ids are compared through sameId and not with ===.
  const belongs = (student: ReportStudent) => sameId(student.group, group.id);

  const toggle = () => {
    // The parent must hear of each press, so onPress stands first: after !isOpen it would be
    // skipped when closing. Closed and true reloads and opens; open and true only closes. The
    // promise is not awaited, so the group opens at once and can show that it is loading.
    if (onPress() && !isOpen) void reload();
    setOpen(!isOpen);
  };

  // Loading, failure and rows are tested separately, so rows already held can stay in view beside
  // either notice. Before the first answer data is empty and no row is drawn.
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.name}>
          {group.name}
        </Text>
        <Tap
          label={`${isOpen ? 'Ocultar' : 'Mostrar'} grupo ${group.name}`}
          state={{ expanded: isOpen }}
          onPress={toggle}
          style={styles.button}
        >
          <Text style={styles.label}>{isOpen ? 'Ocultar grupo' : 'Mostrar grupo'}</Text>
        </Tap>
      </View>
      {isOpen && (
        <>
          {loading && <Text style={styles.label}>Cargando...</Text>}
          <ConnectionErrorView show={failed} action={reload} />
          {data?.filter(belongs).map((student) => (
            <StudentRow
              key={student.id}
              student={student}
              hasReport={hasReportToday(student.id)}
              disabled={disabled}
            />
          ))}
        </>
      )}
    </View>
  );
}

/**
 * Base for the name and the label; the label then replaces the colour with the accent, so it must
 * be spread first.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  group: { ...GlobalStyles.border_bottom, paddingBottom: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { ...text, ...GlobalStyles.fz_15, ...GlobalStyles.fw_bold, flex: 1 },
  button: { ...GlobalStyles.xy_center, width: 100, minHeight: 44 },
  label: { ...text, ...GlobalStyles.fz_12, color: ThemeColors.accent },
});
