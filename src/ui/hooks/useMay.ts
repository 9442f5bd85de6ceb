import { useSelector } from 'react-redux';

import { mayUser } from '@/core/session/permissions';
import type { CoreState } from '@/core/store/store';

/** Whether the signed-in user may do something, by its codename. */
export const useMay = (codename: string) =>
  useSelector((state: CoreState) => mayUser(state, codename));
