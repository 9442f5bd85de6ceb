/*
 * Scans a member's QR code and shows the result. useReportMode decides what a code is for, and
 * useVerification does the checking. For a member's card, the verified member replaces the scanner
 * until clear brings it back. For the health reports, the scanner stays and the hook navigates on,
 * with an arrow leading back to the reports.
 */
import { ScrollView } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ThemeColors } from '@/core/themeColors';
import { ArrowButton } from '@/ui/base/ArrowButton';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { QrScanner } from '@/ui/media/QrScanner';

import { MemberCard } from '../components/MemberCard';
import { useReportMode } from '../useReportMode';
import { useVerification } from '../useVerification';

const { VERIFY_PROFILE, COVID_REPORT } = RouteNames;

/** Tells whether the code that somebody shows belongs to a member of the school. */
export function VerifyProfileScreen() {
  const forReport = useReportMode();
  const { verified, verify, clear } = useVerification(forReport);
  const tab = { route: VERIFY_PROFILE };
  // A member verified earlier can still be held when the page changes to report mode. The second
  // condition makes the scanner show then, and not the old card.
  if (verified && !forReport)
    return (
      <ModuleFrame tab={tab}>
        <MemberCard {...verified} onNext={clear} />
      </ModuleFrame>
    );
  return (
    <ModuleFrame
      title="Escanea el QR del Perfil"
      wayBack={
        forReport && (
          <ArrowButton
            to="left"
            label="Volver"
            color={ThemeColors.grayDark7}
            // The reports come up as they were left.
            onPress={() => navigateTo(COVID_REPORT)}
          />
        )
      }
      tab={tab}
    >
      <ScrollView>
        <QrScanner caption="Registra codigos QR Perfil" height={500} onRead={verify} />
      </ScrollView>
    </ModuleFrame>
  );
}
