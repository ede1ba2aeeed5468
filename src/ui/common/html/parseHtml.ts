import { parseDocument } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
  /** Stands on lines of its own. */
  isBlock: boolean;
}

/** Strings are text, with white space as it was written. */
export type HtmlNode = HtmlElement | string;

type DomNode = ReturnType<typeof parseDocument>['children'][number];

const BLOCKS = new Set(
  (
    'address article aside blockquote body center dd div dl dt fieldset figcaption figure footer form h1 h2 h3 h4 h5 ' +
    'h6 header hr html img li main nav ol p pre section table tbody td tfoot th thead tr ul'
  ).split(' '),
);

const UNSEEN = new Set([
  'head',
  'iframe',
  'noscript',
  'object',
  'template',
  'title',
  'video',
  'audio',
  'svg',
]);

/** What there is to draw of a markup: no scripts, styles or comments. */
export function parseHtml(html: string): HtmlNode[] {
  return parseDocument(html).children.flatMap(simplify);
}

function simplify(node: DomNode): HtmlNode[] {
  if (!('attribs' in node)) return 'data' in node && node.type === 'text' ? [node.data] : [];
  if (node.type !== 'tag' || UNSEEN.has(node.name)) return [];

  const { name: tag, attribs: attributes } = node;
  const children = node.children.flatMap(simplify);
  const isBlock = BLOCKS.has(tag) || children.some((child) => typeof child === 'object' && child.isBlock);
  return [{ tag, attributes, children, isBlock }];
}
