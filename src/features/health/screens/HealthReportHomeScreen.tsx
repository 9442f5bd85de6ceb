/*
 * Runs the home of the health report as a sequence of steps kept in one state value: from the menu
 * through the introduction and the privacy question to the people. Each step renders its own
 * content and moves on by setting the next one. The messages, the fill windows and the profile
 * belong to the screen and not to the steps, so they outlast a change of step and are refreshed
 * together. The last step hands the windows and profile.learn to SurveyPeople, which decides
 * whether the form may open.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ArrowButton } from '@/ui/base/ArrowButton';
import { Refreshable } from '@/ui/base/Refreshable';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useSchoolPopup } from '@/ui/hooks/useSchoolPopup';

import { HealthMenu } from '../components/HealthMenu';
import { MessageStep } from '../components/MessageStep';
import { SurveyPeople } from '../components/SurveyPeople';
import * as HealthActions from '../requests';
import { INTRODUCTION, PRIVACY } from '../requests';
import { useFreshProfile } from '../useFreshProfile';

const { COVID_REPORT } = RouteNames;

type Step = 'menu' | 'introduction' | 'privacy' | 'people';

/**
 * useCallback keeps the loader the same function for as long as fixId and the action stay the
 * same. An inline function would be new on every render, and a hook that loads again when its
 * loader changes would then keep asking the server.
 */
function useMessage(fixId: number) {
  const { getSurveyMessage } = useActions(HealthActions);
  return useAnswer(useCallback(() => getSurveyMessage(fixId), [fixId, getSurveyMessage]));
}

/** The menu of the health report, and the steps that lead to the daily questionnaire. */
export function HealthReportHomeScreen() {
  const { name_plural } = useModuleNames(COVID_REPORT);
  const { getFillWindows } = useActions(HealthActions);
  const introduction = useMessage(INTRODUCTION);
  const privacy = useMessage(PRIVACY);
  const windows = useAnswer(getFillWindows);
  const profile = useFreshProfile();
  const popup = useSchoolPopup(COVID_REPORT);
  // Held only in this component, so a new mount starts at the menu. The people step is reached
  // only through the Si of the privacy step, so the question is put again on each pass from the
  // menu.
  const [step, setStep] = useState<Step>('menu');
  const toMenu = () => setStep('menu');
  // On the menu no handler is given. In the other steps the back key goes straight to the menu and
  // not one step back: from people it skips both privacy and introduction.
  useHardwareBack(step === 'menu' ? undefined : toMenu);

  // The four reloads start together, and the returned promise settles when the last one is done,
  // or as soon as one of them rejects.
  const refresh = () =>
    Promise.all([introduction.reload(), privacy.reload(), windows.reload(), profile.refresh()]);

  // The arrow is passed only in the people step; the privacy step has its own way to the menu in
  // the answer No.
  return (
    <ModuleFrame
      title={name_plural}
      wayBack={
        step === 'people' && (
          <ArrowButton to="left" label="Volver" color={ThemeColors.grayDark7} onPress={toMenu} />
        )
      }
      tab={{ route: COVID_REPORT }}
    >
      <Refreshable onRefresh={refresh} contentStyle={styles.content}>
        {step === 'menu' && <HealthMenu onSurvey={() => setStep('introduction')} />}
        {step === 'introduction' && (
          <MessageStep
            message={introduction.data}
            answers={{ Siguiente: () => setStep('privacy') }}
          />
        )}
        {step === 'privacy' && (
          <MessageStep
            message={privacy.data}
            question="Acepto política de privacidad"
            answers={{ Si: () => setStep('people'), No: toMenu }}
          />
        )}
        {step === 'people' && (
          <SurveyPeople
            name_plural={name_plural}
            windows={windows.data ?? []}
            learnProfile={profile.learn}
          />
        )}
      </Refreshable>
      {popup}
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 15, padding: 15, paddingTop: 0, paddingBottom: 40 },
});
