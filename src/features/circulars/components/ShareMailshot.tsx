/*
 * Renders the share action of a circular, or nothing for a user who lacks the sharing permission;
 * a second permission is passed on as `external_share`.
 */
import { MailshotPermissions } from '@/core/constants';
import type { ModuleDisplayName } from '@/core/school/types';
import { APIRoutes } from '@/core/server/config';
import { useMay } from '@/ui/hooks/useMay';
import { ShareAction } from '@/ui/windows/ShareAction';

import type { Mailshot } from '../requests';

interface Props {
  item: Pick<Mailshot, 'id' | 'url'>;
  names: ModuleDisplayName;
}

/** Shares a circular, for those who may; one without an address leads to the school's server. */
export function ShareMailshot({ item, names: { name_plural, name_singular } }: Props) {
  const mayShare = useMay(MailshotPermissions.share_note);
  // Asked before the early return, because hooks must run in the same order on every render.
  // Below, `??` turns a null `url` into undefined.
  const external_share = useMay(MailshotPermissions.can_share_outside_mailshot);
  if (!mayShare) return null;
  return (
    <ShareAction
      url={item.url ?? undefined}
      share_url={`${APIRoutes.MAILSHOTS_SHARE}${item.id}/share/`}
      module_name={name_plural}
      message_share={`La ${name_singular} fue compartida`}
      external_share={external_share}
    />
  );
}
