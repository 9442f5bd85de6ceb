import { openLink } from '@/core/alerts';
import { APIRoutes } from '@/core/server/config';
import { ThemeColors } from '@/core/themeColors';
import { WebPage } from '@/platform/WebPage';

const HEAD =
  '<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1.0">';

const EVERYWHERE = '* { font-family: Arial !important }';
const WHERE_NONE_IS_SET = 'html { font-family: Arial }';

/** The text looks like the app's own, unless it brings its colours. */
const LOOKS = `<style>html { color: ${ThemeColors.grayDark2}; line-height: 1.4 } a { color: ${ThemeColors.accent} }</style>`;

const style = (scale: number, margin: number, font: string) =>
  `<style>body { padding: 0; margin: ${margin}px; zoom: ${scale}; overflow-wrap: anywhere } ${font} img, video, iframe { max-width: 100% } img { height: auto }</style>`;

/** What was written in the app has no markup, only lines. */
const linesOf = (body: string) =>
  /<\w/.test(body) ? '' : '<style>body { white-space: pre-line }</style>';

/** Around a text that has a page to itself. */
const MARGIN = 15;

/** Pages that the school's server draws of its own texts. */
const OWN_PAGES = `${APIRoutes.ROOT}/es/api/v1/news/render_`;

export const isOwnPage = (address: string) => address.startsWith(OWN_PAGES);

interface Props {
  /** An HTML fragment of the school's server. */
  body: string;
  title: string;
  /** Fills its place and scrolls there; otherwise the text is as high as its content. */
  fills?: boolean;
  /** Enlarges the text. */
  scale?: number;
  /** The text may choose its fonts. */
  ownFonts?: boolean;
  onLoad?: () => void;
}

/** A text of the school. */
export const HtmlDocument = ({
  body,
  title,
  fills,
  scale = 1,
  ownFonts = false,
  onLoad,
}: Props) => (
  <WebPage
    html={
      HEAD +
      LOOKS +
      linesOf(body) +
      body +
      style(scale, fills ? MARGIN : 0, ownFonts ? WHERE_NONE_IS_SET : EVERYWHERE)
    }
    title={title}
    fills={fills}
    onLoading={(loading) => {
      if (!loading) onLoad?.();
    }}
    onLink={openLink}
    followsLink={isOwnPage}
  />
);
