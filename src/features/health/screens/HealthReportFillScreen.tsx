/*
 * Hosts the questionnaire for one student, or for the user as a collaborator. The outer component
 * takes the child_id from the route and the current day, and the inner one hands the student to
 * useSurvey, which supplies the page, the questions, the sending and the outcome. The screen
 * itself picks what to show from these: the page's content, the label of the button and, once
 * there is an outcome, the window that explains it.
 */
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { withPreventDoubleClick } from '@/ui/base/withPreventDoubleClick';
import { profileTexts } from '@/ui/cards/profileTexts';
import { useDay } from '@/ui/hooks/useNewDay';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { FormPage } from '@/ui/publishing/FormPage';

import { ContactsPage } from '../components/ContactsPage';
import { OutcomeWindow } from '../components/OutcomeWindow';
import { QuestionsPage } from '../components/QuestionsPage';
import { useSurvey } from '../useSurvey';

/**
 * Wrapped once at module level. Wrapping inside the component would create a new component type on
 * each render, and React would remount the button every time.
 */
const SendButton = withPreventDoubleClick(PillButton);

/** The daily health questionnaire, and what its answers mean for today. */
export function HealthReportFillScreen() {
  const { child_id } = useParams(RouteNames.COVID_REPORT_FILL_REPORT);
  const day = useDay({ mayFinish: true });
  // Another child or a new day changes the key, so React mounts a new Questionnaire and the local
  // state of the former one is not carried over. A missing child_id becomes null, which stands for
  // the user as a collaborator.
  return <Questionnaire key={`${child_id} ${day}`} student={child_id ?? null} />;
}

/**
 * The name is looked up among the user's children and otherwise taken from the user's own profile.
 * That fallback covers both null and a student who answers under his own id.
 */
function Questionnaire({ student }: { student: Id | null }) {
  const survey = useSurvey(student);
  // Any page other than 1 shows ContactsPage and the label "Enviar Informe", while the same
  // sending.start serves the button on both pages.
  const { name_plural, page, list, outcome, sending } = survey;
  const close = useWayBack();
  // A reminder leads back to the one that was begun, perhaps for another child.
  const name = useSelector(({ user: { profile } }: CoreState) =>
    fullName(profile.childrens?.find(({ id }) => sameId(id, student)) ?? profile),
  );
  return (
    <FormPage title={name_plural} closes={false} sending={sending} onRefresh={list.reload}>
      <Text accessibilityRole="header" style={styles.title}>
        REGISTRO DE LA INFORMACIÓN DEL ESTADO DE SALUD
      </Text>
      <Text style={profileTexts.name}>{name}</Text>
      {page === 1 ? <QuestionsPage survey={survey} /> : <ContactsPage survey={survey} />}
      <SendButton
        label={page === 1 ? 'Enviar Encuesta' : 'Enviar Informe'}
        busy={sending.busy}
        onPress={sending.start}
      />
      {outcome && <OutcomeWindow title={name_plural} {...outcome} onClose={close} />}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_15,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.accent,
  },
});
