import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { navigateToBackOrHome } from '@/core/navigation';
import { SchoolBuildConfig } from '@/core/server/config';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { onHardwareBack } from '@/platform/hardwareBack';

import * as CheckSteps from './startChecks';
import * as StartSteps from './startHome';

/** Everything that happens once when the home opens, in this order. */
export function useHomeStart(onMessage: () => void) {
  const { offerInterests, openFirstModule, receiveMessages, refreshHome, checkSession } =
    useActions(StartSteps);
  useEffect(() => {
    const leaving = new AbortController();
    void offerInterests(leaving.signal);
    openFirstModule();
    receiveMessages(onMessage);
    void checkSession();
    void refreshHome();
    return () => leaving.abort();
  }, [offerInterests, openFirstModule, receiveMessages, refreshHome, checkSession, onMessage]);
}

const SPLASH = 3000;

/** Whether a picture covers the home: for a moment, at its first opening in a run of the app. */
export function useTemplateSplash() {
  const home_template = useSelector((state: CoreState) => state.school.home_template);
  const [loading_template, setLoading] = useState(
    () => String(home_template) === '3' && !SchoolBuildConfig.school.splash_desactive,
  );
  useEffect(() => {
    if (!loading_template) return;
    SchoolBuildConfig.school.splash_desactive = true;
    const timer = setTimeout(() => setLoading(false), SPLASH);
    return () => clearTimeout(timer);
  }, [loading_template]);
  return loading_template;
}

const SETTLING = 1000;

/**
 * Whether the user has arrived at the home. It often opens below another screen, such as the one of
 * a notification; then it waits until that one is left.
 */
export function useArrival() {
  const isFocused = useIsFocused();
  const [settled, setSettled] = useState(false);
  const [in_home, setInHome] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), SETTLING);
    return () => clearTimeout(timer);
  }, []);
  if (settled && isFocused && !in_home) setInHome(true);
  return in_home;
}

/** The prompts that have fallen due since the user arrived. */
export function useStartChecks(in_home: boolean) {
  const { runStartChecks } = useActions(CheckSteps);
  const [due, setDue] = useState<CheckSteps.Prompt[]>([]);
  useEffect(() => {
    if (!in_home) return;
    const leaving = new AbortController();
    runStartChecks((prompt) => setDue((now) => [...now, prompt]), leaving.signal);
    return () => leaving.abort();
  }, [in_home, runStartChecks]);
  const onDone = (done: CheckSteps.Prompt) =>
    setDue((now) => now.filter((prompt) => prompt !== done));
  return { due, onDone };
}

/** Answers the hardware back button wherever no other screen does, for as long as the home is there. */
export function useHomeBack() {
  useEffect(
    () =>
      onHardwareBack(() => {
        navigateToBackOrHome();
        return true;
      }),
    [],
  );
}
