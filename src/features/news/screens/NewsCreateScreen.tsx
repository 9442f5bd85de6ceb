import { useEffect } from 'react';

import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';

import { NewsForm } from '../components/NewsForm';

/** Writes a news item, or changes the one that it is opened with. */
export function NewsCreateScreen() {
  const { newobject } = useParams(RouteNames.NEWS_CREATE);
  const { getNewsCategories } = useActions();
  useEffect(() => void getNewsCategories(), [getNewsCategories]);
  return <NewsForm key={newobject?.id} item={newobject} />;
}
