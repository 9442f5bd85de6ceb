import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import type { PublicationItem } from '@/core/publications/types';
import { APIRoutes } from '@/core/server/config';
import type { CoreState } from '@/core/store/store';

import { HtmlDocument, isOwnPage } from '../base/HtmlDocument';
import { WebFrame } from '../base/WebFrame';

interface PageProps {
  id: PublicationItem['id'];
  /** What of the publication the page shows, or the policy of the votes. */
  type: 'news' | 'video' | 'coffeshop' | 'event' | 'polls' | 'reservation' | 'term_condition_votes';
  title: string;
  fills?: boolean;
}

/** What the school's server draws of a publication by itself. */
export function RenderedPage({ id, type, ...page }: PageProps) {
  const token = useSelector(({ user }: CoreState) => user.token);
  return (
    <WebFrame
      {...page}
      address={`${APIRoutes.ROOT}/es/api/v1/news/render_news/?id=${id}&type=${type}`}
      authorization={token && `JWT ${token}`}
      onLink={openLink}
      followsLink={isOwnPage}
    />
  );
}

interface Props {
  item: Partial<PublicationItem>;
  /** Stands alone on its page and scrolls there. */
  fills?: boolean;
  scale?: number;
  ownFonts?: boolean;
  /** A body with an embedded page is drawn by the server, under this type. */
  rendered?: 'news' | 'coffeshop' | 'event' | 'reservation';
}

/** The rich text of a publication. */
export function PublicationBody({ item, rendered, ...page }: Props) {
  const { id, title = '', body = '' } = item;
  if (rendered && id !== undefined && body.includes('<iframe'))
    return <RenderedPage id={id} type={rendered} title={title} fills={page.fills} />;
  return <HtmlDocument {...page} body={body} title={title} />;
}
