/*
 * Shows either the user's status, with its likes and links to edit it, to see earlier ones and to
 * read its comments, or a form to write one. It keeps no state: the status and its likes come in
 * through `own`, the sending of a new one through `sending`, and the parent holds both.
 */
import { View } from 'react-native';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { CommentLink } from '@/ui/comments/CommentLink';
import { TopicLikes } from '@/ui/comments/TopicLikes';

import type { OwnStatusState } from '../useOwnStatus';
import type { useStatusSaving } from '../useStatusSaving';

import { StatusCard } from './StatusCard';
import { StatusContent } from './StatusContent';
import { StatusForm } from './StatusForm';

const { HOME_DETAIL, HOME_EDIT, HOME_MY_STATE } = RouteNames;

interface Props {
  own: OwnStatusState;
  /** How a new one is sent. */
  sending: ReturnType<typeof useStatusSaving>;
}

/** The user's own status; without one of the last day, the form for a new one. */
export function OwnStatus({ own, sending }: Props) {
  // Three cases matter while there is no status. During loading neither status nor form is drawn,
  // so the form does not flash up before the answer is known. After an answer without a status the
  // form appears. After a failure the form stands below the error view, and stays there while a
  // reload runs if `failed` is still set.
  const { status, loading, failed, reload, liked, like } = own;
  return (
    <StatusCard title="Mi Estado">
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {status && (
        <>
          <View style={[GlobalStyles.fd_row, GlobalStyles.mb_15]}>
            <PillButton
              outlined
              label="Editar"
              icon="pencil"
              onPress={() => navigateTo(HOME_EDIT)}
              style={GlobalStyles.container}
            />
            <PillButton
              outlined
              label="Mis Estados"
              onPress={() => navigateTo(HOME_MY_STATE)}
              style={GlobalStyles.container}
            />
          </View>
          <StatusContent status={status} />
          <TopicLikes
            topic="state"
            id={status.id}
            likers={status}
            lead="Le gusto a "
            liked={liked}
            onLike={like}
          />
          <View style={GlobalStyles.x_center}>
            <CommentLink
              text="Ver Comentarios"
              onPress={() => navigateTo(HOME_DETAIL, { pk: status.id })}
            />
          </View>
        </>
      )}
      {!status && (!loading || failed) && (
        <StatusForm attached="Imagen Adjuntada" sending={sending} />
      )}
    </StatusCard>
  );
}
