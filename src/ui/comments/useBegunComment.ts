import { useDispatch, useSelector } from 'react-redux';

import { writeComment } from '@/core/common/slice';
import type { CoreState, Dispatch } from '@/core/store/store';

/**
 * What the user has begun to say. It is the same on all pages that show the item, and stays when they
 * close: until it is published or emptied, or he signs out.
 */
export function useBegunComment(about: string) {
  const dispatch = useDispatch<Dispatch>();
  const text = useSelector(({ begun_comments }: CoreState) => begun_comments[about] ?? '');
  return {
    text,
    write: (now: string) => void dispatch(writeComment({ about, text: now })),
    /** It is published. Whoever goes on writing meanwhile keeps that. */
    end: () => void dispatch(writeComment({ about, text: '', instead: text })),
  };
}
