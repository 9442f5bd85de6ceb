import { openLink } from '@/core/alerts';
import { APIRoutes } from '@/core/config';
import { WebPage } from '@/platform/WebPage';

const HEAD =
  '<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1.0">';
const STYLE =
  '<style>body { padding: 0; margin: 0; overflow-wrap: anywhere } * { font-family: Arial !important }</style>';
const OWN_PAGES = `${APIRoutes.ROOT}/es/api/v1/news/render_terms_and_conditions/`;

const isOwnPage = (address: string) => address.startsWith(OWN_PAGES);

interface Props {
  /** An HTML fragment of the school's server. */
  body: string;
  title: string;
  onLoad?: () => void;
}

/** A text of the school, as high as its content. Links to other places open outside the app. */
export const HtmlDocument = ({ body, title, onLoad }: Props) => (
  <WebPage
    html={HEAD + body + STYLE}
    title={title}
    onLoading={(loading) => {
      if (!loading) onLoad?.();
    }}
    onLink={openLink}
    followsLink={isOwnPage}
  />
);
