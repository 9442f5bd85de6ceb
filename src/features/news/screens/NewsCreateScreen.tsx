import { useEffect } from 'react';

import { useParams } from '@/core/navigation';
import { useActions } from '@/core/store/actions';

import { NewsForm } from '../components/NewsForm';
import type { NewsItem } from '../requests';

/** Writes a news item, or changes the one that it is opened with. */
export function NewsCreateScreen() {
  const { newobject } = useParams<{ newobject: NewsItem }>();
  const { getNewsCategories } = useActions();
  useEffect(() => void getNewsCategories(), [getNewsCategories]);
  return <NewsForm key={newobject?.id} item={newobject} />;
}
