/*
 * Shows one HR request in full: its state and category, who asks for it, the days it is for, and
 * on demand its description and attachments. The component keeps no state of its own; the parent
 * passes `showsMore` and flips it when `onToggle` is called. Parts without data are either left
 * out or show an empty value.
 */
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Tap } from '@/ui/base/Tap';
import { FactLine } from '@/ui/cards/FactLine';
import { AttachmentButtons } from '@/ui/files/AttachmentButtons';
import { BodyField } from '@/ui/publishing/BodyField';

import type { HrRequest, Person } from '../types';

import { RequestState } from './RequestState';
import { requestStyles } from './requestStyles';

/**
 * Turns "2024-03-06" into "06/03/2024". The guard is needed because dayjs reads undefined as the
 * present moment, so a missing date would otherwise show as today.
 */
const day = (date?: string | null) => (date ? dayjs(date).format('DD/MM/YYYY') : '');

interface Props {
  request: HrRequest;
  /**
   * Held by the parent, so the details stay folded after a press unless `onToggle` changes this
   * value.
   */
  showsMore: boolean;
  onToggle: () => void;
}

/** What a reviewer has to know of a request. */
export function RequestSummary({ request, showsMore, onToggle }: Props) {
  // `date_to_request` decides which dates are shown: with it the request is for a single day,
  // without it the start and end lines appear, even when both are empty.
  const { user, boss, date_to_request, init_date, end_date, description, attached = [] } = request;
  // Decides whether there is a toggle at all. A request with neither a description nor files gets
  // none, since pressing it would unfold nothing; a missing `attached` counts as an empty list.
  const hasMore = Boolean(description) || attached.length > 0;
  return (
    <View style={styles.summary}>
      <Text accessibilityRole="header" style={requestStyles.heading}>
        Información de la Solicitud
      </Text>
      <View style={styles.part}>
        <RequestState review state={request.status?.status} />
        <FactLine label="Fecha de creación" value={day(request.created_on)} />
        <FactLine label="Tipo de Solicitud" value={request.category_data?.name} />
      </View>
      <View style={styles.part}>
        <Text style={requestStyles.strong}>{fullName(user)}</Text>
        {Boolean(user?.bio) && <Text style={requestStyles.small}>{user?.bio}</Text>}
      </View>
      <View style={styles.part}>
        {Boolean(boss) && <FactLine label="Jefe Inmediato" value={fullName(boss as Person)} />}
        {date_to_request ? (
          <FactLine label="Fecha a Solicitar" value={day(date_to_request)} />
        ) : (
          <>
            <FactLine label="Fecha de Inicio" value={day(init_date)} />
            <FactLine label="Fecha Fin" value={day(end_date)} />
          </>
        )}
      </View>
      {showsMore && Boolean(description) && (
        <BodyField short caption="Descripción" editable={false} value={description ?? ''} />
      )}
      {showsMore && attached.length > 0 && (
        <AttachmentButtons
          caption="Adjunto del colaborador"
          files={attached.map((file) => file.attached)}
        />
      )}
      {hasMore && (
        <Tap state={{ expanded: showsMore }} onPress={onToggle} style={styles.toggle}>
          <Text style={styles.more}>{showsMore ? 'Mostrar menos' : 'Mostrar más'}</Text>
          <FontAwesome
            name={showsMore ? 'arrow-up' : 'arrow-down'}
            size={14}
            color={ThemeColors.accent}
          />
        </Tap>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 12 },
  part: { ...GlobalStyles.hr_xs, gap: 4, paddingBottom: 12 },
  toggle: { ...GlobalStyles.list_row, justifyContent: 'center', gap: 8, minHeight: 44 },
  more: { ...requestStyles.strong, color: ThemeColors.accent },
});
