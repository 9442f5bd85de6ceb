/*
 * Lays out the form for a new report, while useReport holds the values, checks them and sends
 * them. The kind, the category and the headquarters are there from the start; the later fields
 * appear as the one before them is filled. Sending and picking files share one lock on the date,
 * the attachments and the button. Once the report is sent a notice covers the form, and its button
 * leaves for the list of reports.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppConstants } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { AttachmentSlots } from '@/ui/publishing/AttachmentSlots';
import { BodyField } from '@/ui/publishing/BodyField';
import { ChoiceField } from '@/ui/publishing/ChoiceField';
import { DayField } from '@/ui/publishing/DayField';
import { FormPage } from '@/ui/publishing/FormPage';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import { CategoryHelp } from '../components/CategoryHelp';
import { Hinted } from '../components/Hinted';
import { ReportTypes } from '../components/ReportTypes';
import * as SgsstActions from '../requests';
import { useReport } from '../useReport';

const { REPORTS_SGSST, REPORTS_SGSST_MY_REQUEST } = RouteNames;

/**
 * Shared by the three text fields, which spread it and then add their own caption, value and
 * handler.
 */
const room = { placeholder: 'Escribir...', autoCorrect: false, short: true };

/** Reports an accident or a risk; each entry shows when the one before it is made. */
export function SgsstReportFormScreen() {
  // Titles the alerts that useReport shows; the page has a fixed title of its own.
  const { name_plural } = useMenuNames(REPORTS_SGSST);
  const { getSgsstCategories, getSgsstHeadquarters } = useActions(SgsstActions);
  // The two lists load apart from each other, each with its own loading state and retry, so a
  // failure of one leaves the other usable.
  const categories = useAnswer(getSgsstCategories);
  const headquarters = useAnswer(getSgsstHeadquarters);
  // The values live in this hook and not in the fields, so a field that disappears and comes back
  // still shows what was written in it.
  const { report, change, changeFiles, sending, isSent } = useReport(name_plural);
  // Set by AttachmentSlots through onPicking, since the picking goes on inside that component.
  const [picking, setPicking] = useState(false);
  // Picking counts as well as sending: otherwise the button could be pressed before a file that is
  // still being picked has reached report.files, and the report would go out without it.
  const waits = sending.busy || picking;

  const leave = useWayBack();
  const isStillHere = useStillHere();
  const finish = () => {
    // Has to be read before leave, because leaving changes whether this screen is still the one in
    // front.
    const stays = isStillHere();
    leave();
    // The list of reports opens only if the user was still on this screen when the button was
    // pressed; otherwise leave is all that happens.
    if (stays) navigateTo(REPORTS_SGSST_MY_REQUEST);
  };

  // Each condition below looks only at the value just before it, not at the whole chain. The place
  // needs a headquarters with a name, the situation needs a place, the date needs a situation, and
  // the rest needs a date. If the place is emptied after everything is filled, the situation field
  // goes away but the date and the button stay, as their own conditions still hold. The button can
  // thus be there while the kind, the category or the place is missing; the requirements in
  // useReport stop such a report.
  return (
    <FormPage title="Crear reporte" sending={sending}>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>
        Reportar Incidente y/o condición insegura
      </Text>
      <View style={GlobalStyles.hr_xs} />
      <Text style={styles.text}>
        Te invitamos a que reportes los riesgos e incidentes que identifiques. Recuerda que de ti
        también depende la seguridad y salud de todos.
      </Text>
      <ReportTypes
        chosen={report.report_type}
        onChange={(report_type) => change({ report_type })}
      />
      <View style={styles.explained}>
        <View style={GlobalStyles.container}>
          <ChoiceField
            label="Categoría"
            items={categories.data ?? []}
            loading={categories.loading}
            chosen={report.category?.id}
            onPick={(category) => change({ category })}
          />
        </View>
        <CategoryHelp />
      </View>
      <ConnectionErrorView show={categories.failed} action={categories.reload} />
      <ChoiceField
        label="Sede"
        items={headquarters.data ?? []}
        loading={headquarters.loading}
        chosen={report.headquarter?.id}
        onPick={(headquarter) => change({ headquarter })}
      />
      <ConnectionErrorView show={headquarters.failed} action={headquarters.reload} />
      {Boolean(report.headquarter?.name) && (
        <Hinted hint="Por favor especifique el lugar exacto donde se presenta el riesgo.">
          <BodyField
            {...room}
            caption="Lugar"
            value={report.report_place}
            onChangeText={(report_place) => change({ report_place })}
          />
        </Hinted>
      )}
      {report.report_place !== '' && (
        <BodyField
          {...room}
          caption="Situación a Reportar"
          value={report.situation_report}
          onChangeText={(situation_report) => change({ situation_report })}
        />
      )}
      {report.situation_report !== '' && (
        <Hinted hint="Indica la fecha en la que se presentó el riesgo.">
          <DayField
            label="Fecha"
            placeholder="DD/MM/AAAA"
            day={report.report_date}
            disabled={waits}
            onPick={(report_date) => change({ report_date })}
          />
        </Hinted>
      )}
      {report.report_date !== '' && (
        <>
          <Hinted hint="Adjunta evidencia de la situación de riesgo.">
            <AttachmentSlots
              caption="Adjuntos (Opcional)"
              slots={report.files}
              box={AppConstants.IMAGE_DEFAULT_SIZE.gallery}
              disabled={waits}
              onPicking={setPicking}
              onChange={changeFiles}
            />
          </Hinted>
          <BodyField
            {...room}
            caption="Ideas para mejorar (Opcional)"
            value={report.suggestions}
            onChangeText={(suggestions) => change({ suggestions })}
          />
          <PillButton
            label="GUARDAR Y ENVIAR"
            busy={sending.busy}
            disabled={waits}
            onPress={sending.start}
          />
        </>
      )}
      <NoticeWindow
        visible={isSent}
        icon="check-circle"
        title="Muchas gracias por la información."
        text="La incidencia ha sido creada correctamente y enviada al área correspondiente. Puede consultar los detalles y el estado de su reporte en la opcion Mis Reportes."
        buttons={[{ text: 'SALIR', onPress: finish }]}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
  explained: { flexDirection: 'row', alignItems: 'flex-end' },
});
