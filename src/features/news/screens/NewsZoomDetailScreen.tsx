import { useSelector } from 'react-redux';

import { useParams } from '@/core/navigation';
import type { ModuleDisplayName } from '@/core/school/types';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { useTextSize } from '@/ui/publications/useTextSize';
import { useWayBack } from '@/ui/publications/useWayBack';
import { noNames } from '@/ui/useModuleNames';

import type { StateWithNews } from '../slice';
import { useMayEditAll, useNewsEditing } from '../useNewsMenu';

/** How much one step enlarges the text of a page. */
const STEP = 0.1;

/** The text of the open news item alone, as large as the reader wants it. */
export function NewsZoomDetailScreen() {
  const { title: names = noNames } = useParams<{ title: ModuleDisplayName }>();
  const item = useSelector((state: StateWithNews) => state.news.new);
  const { extra, textSizeButtons } = useTextSize();
  const goBack = useWayBack();
  const { menu } = useNewsEditing(names, goBack);
  const mayEdit = useMayEditAll();
  return (
    <DetailPage
      title={names.name_plural}
      onBack={goBack}
      controls={textSizeButtons}
      menu={mayEdit ? menu : []}
    >
      <PublicationBody fills item={item} rendered="news" scale={1 + extra * STEP} />
    </DetailPage>
  );
}
