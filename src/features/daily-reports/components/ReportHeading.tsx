import { StyleSheet, Text } from 'react-native';

import { dayjs } from '@/core/dates';
import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PhotoCard } from '@/ui/cards/PhotoCard';

import type { DailyReport, Student } from '../types';

interface Props {
  student?: Student;
  /** The day of a report. */
  date?: string;
  teacher?: DailyReport['teacher_info'];
}

/** The lists name a grade or a group; where they give only an id, there is nothing to show. */
const courseOf = ({ grade, group_info, group }: Student) =>
  [grade, group_info, group].map((one) => typeof one === 'object' && one?.name).find(Boolean);

export const reportDay = (moment?: string) => dayjs(moment).format('YYYY-MMM-DD');

/** Says whom a page is about. */
export function ReportHeading({ student = {}, date, teacher }: Props) {
  const course = courseOf(student);
  return (
    <PhotoCard avatar={student.profile?.avatar}>
      {date && <Text style={[styles.text, GlobalStyles.fw_bold]}>{date}</Text>}
      <Text style={styles.text}>Estudiante: {fullName(student)}</Text>
      {course && <Text style={styles.text}>Curso: {course}</Text>}
      {teacher && <Text style={styles.text}>Creador: {fullName(teacher)}</Text>}
    </PhotoCard>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
