/*
 * Loads the safety sections once as a list and draws two things from it: an introduction on top
 * and a card for each menu entry. The banner comes from the first section alone, while the
 * descriptions come from all of them, in order. The menus of all sections are flattened into one
 * run of cards, and a press on a card passes its option to `open`.
 */
import { ScrollView } from 'react-native';

import { navigateTo, navigateToBack } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { useAnswer } from '@/ui/hooks/useLoad';
import { DetailPage } from '@/ui/publications/DetailPage';

import { Introduction } from '../components/Introduction';
import { SafetyCard } from '../components/SafetyCard';
import * as SgsstActions from '../requests';
import type { SgsstDocumentOption } from '../requests';

/**
 * An option without a `pk` leads nowhere: its card is still drawn, but the press ends here. The
 * whole option travels along with its `pk`.
 */
function open(option: SgsstDocumentOption) {
  if (option.pk) navigateTo(RouteNames.DOCUMENTS, { pk: option.pk, option });
}

/** How the school looks after safety at work, with the documents about it. */
export function SgsstOverviewScreen() {
  const { getSgsstOverview } = useActions(SgsstActions);
  // Until an answer is there, `sections` is an empty list, so the screen draws its frame with no
  // banner and no cards.
  const { data: sections = [], loading, failed, reload } = useAnswer(getSgsstOverview);
  return (
    <DetailPage title="Nuestro Sistema SGSST" onBack={navigateToBack}>
      <ScrollView>
        <Introduction
          banner={sections[0]?.sgsst_inicio_id?.banner}
          descriptions={sections.map(({ description }) => description)}
        />
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
        {sections
          .flatMap(({ menu = [] }) => menu)
          .map((option, index) => (
            <SafetyCard key={index} title={option.type ?? ''} onPress={() => open(option)} />
          ))}
      </ScrollView>
    </DetailPage>
  );
}
