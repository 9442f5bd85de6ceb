import { useActions } from '@/core/store/actions';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { useBusy } from '@/ui/hooks/useBusy';

import * as ZundaActions from '../requests';
import type { ZundaDivisionDetail } from '../types';

/** Stands in place of the grades of a division that could not be loaded. */
export function FailedDivision({ division }: { division: ZundaDivisionDetail }) {
  const { getEvaluationsDetail } = useActions(ZundaActions);
  const { id, name, porcentaje } = division;
  const [loading, reload] = useBusy(() => getEvaluationsDetail(id, name, porcentaje));
  return <ConnectionErrorView show loading={loading} action={reload} />;
}
