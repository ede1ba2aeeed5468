import { parseHtml, type HtmlNode } from '#/ui/common/html/parseHtml';

import { LINK_URL, PICTURE_URL } from './safeUrls';

type Block = 'p' | 'h2' | 'li';

interface Format {
  readonly block: Block;
  /** Inline tags, the outermost first. */
  readonly marks: readonly string[];
  readonly href?: string;
}

interface Picture {
  /** The picture stands above the first line that starts at or after this offset of the text. */
  readonly offset: number;
  readonly html: string;
}

/** A story as a plain field shows it, one line for each paragraph, with the format of each character. */
export interface FormattedText {
  readonly text: string;
  readonly formats: readonly Format[];
  /** The field can't show them, so no edit removes one, short of emptying the field. */
  readonly pictures: readonly Picture[];
}

const PLAIN: Format = { block: 'p', marks: [] };
const MARKS = new Map([
  ['b', 'b'],
  ['strong', 'b'],
  ['i', 'i'],
  ['em', 'i'],
  ['u', 'u'],
]);

/** Stricter than a search for "<": travellers write things like "<gasp>". */
export const hasMarkup = (text: string) => /<\/[a-z][a-z\d]*>|<br\s*\/?>|<img\s[^>]*src=/i.test(text);

export function readPlainText(text: string): FormattedText {
  return { text, formats: Array<Format>(text.length).fill(PLAIN), pictures: [] };
}

export function readHtml(html: string): FormattedText {
  let text = '';
  const formats: Format[] = [];
  const pictures: Picture[] = [];
  const isLineStart = () => text === '' || text.endsWith('\n');

  function write(words: string, format: Format) {
    text += words;
    for (let count = 0; count < words.length; count++) formats.push(format);
  }

  function read(node: HtmlNode, format: Format) {
    if (typeof node === 'string') {
      const words = node.replace(/[ \t\r\n]+/g, ' ');
      return write(isLineStart() ? words.trimStart() : words, format);
    }
    if (node.tag === 'br') return write('\n', format);
    const { href = '', src = '', alt } = node.attributes;
    const mark = MARKS.get(node.tag);
    const inner: Format = {
      block: node.tag === 'li' ? 'li' : /^h\d$/.test(node.tag) ? 'h2' : format.block,
      marks: mark ? [...format.marks, mark] : format.marks,
      href: node.tag === 'a' && LINK_URL.test(href) ? href : format.href,
    };
    if (node.isBlock && !isLineStart()) write('\n', format);
    if (node.tag === 'img' && PICTURE_URL.test(src)) {
      const picture = `<img${toAttribute('src', src)}${toAttribute('alt', alt)}>`;
      pictures.push({ offset: text.length, html: toLink(picture, format.href) });
    }
    node.children.forEach((child) => read(child, inner));
    if (node.isBlock && !isLineStart()) write('\n', inner);
  }

  parseHtml(html).forEach((node) => read(node, PLAIN));
  text = text.trimEnd();
  return { text, formats: formats.slice(0, text.length), pictures };
}

/** Follows one change of the field. What was typed takes the format of what it replaces, or of its neighbour. */
export function editText({ text: former, formats, pictures }: FormattedText, text: string): FormattedText {
  const shorter = Math.min(former.length, text.length);
  let start = 0;
  while (start < shorter && former[start] === text[start]) start++;
  // Two emoji can share one of their halves, and a tag between the halves would destroy the character.
  if (start > 0 && isSecondHalf(text[start])) start--;
  let end = 0;
  while (end < shorter - start && former.at(-1 - end) === text.at(-1 - end)) end++;
  if (end > 0 && isSecondHalf(text.at(-end))) end--;

  const isReplacing = start + end < former.length;
  // A line that is put between two others belongs to the one before it.
  if (!isReplacing && former[start - 1] === '\n' && text.at(-1 - end) === '\n') {
    start--;
    end++;
  }
  const isBeforeLine = (former[start - 1] ?? '\n') === '\n' && (former[start] ?? '\n') !== '\n';
  let format = formats[isReplacing || isBeforeLine ? start : start - 1] ?? PLAIN;
  // A link doesn't grow at its ends.
  if (!isReplacing && formats[start - 1]?.href !== formats[start]?.href)
    format = { ...format, href: undefined };
  const typed = text
    .slice(start, text.length - end)
    .split('')
    .map((character) => {
      // A list goes on in the next line; a heading and bold words don't.
      if (character === '\n') format = format.block === 'li' ? { block: 'li', marks: [] } : PLAIN;
      return format;
    });
  const follow = (offset: number) =>
    offset <= start ? offset : Math.max(offset, former.length - end) + text.length - former.length;
  return {
    text,
    formats: [...formats.slice(0, start), ...typed, ...formats.slice(former.length - end)],
    pictures: pictures.map((picture) => ({ ...picture, offset: follow(picture.offset) })),
  };
}

export function toHtml({ text, formats, pictures }: FormattedText): string {
  const picturesBetween = (after: number, upTo: number) =>
    pictures
      .flatMap(({ offset, html }) => (offset > after && offset <= upTo ? `<p>${html}</p>` : []))
      .join('');

  let offset = 0;
  const lines = text.split('\n').map((line) => {
    const own = formats.slice(offset, offset + line.length);
    const next = offset + line.length + 1;
    const below = picturesBetween(offset, next > text.length ? Infinity : next);
    offset = next;
    const { block } = own[0] ?? PLAIN;
    const html = `<${block}>${toInlineHtml(line, own) || '<br>'}</${block}>`;
    return (block === 'li' ? `<ul>${html}</ul>` : html) + below;
  });
  return text === '' ? '' : picturesBetween(-1, 0) + lines.join('').replaceAll('</ul><ul>', '');
}

function toInlineHtml(line: string, formats: readonly Format[]): string {
  let html = '';
  let start = 0;
  formats.forEach(({ marks, href }, index) => {
    const next = formats[index + 1];
    if (marks.join() === next?.marks.join() && href === next.href) return;
    const words = escapeHtml(line.slice(start, index + 1));
    html += toLink(
      marks.reduceRight((inner, mark) => `<${mark}>${inner}</${mark}>`, words),
      href,
    );
    start = index + 1;
  });
  return html;
}

const isSecondHalf = (unit = '') => /[\uDC00-\uDFFF]/.test(unit);

const toLink = (html: string, href?: string) => (href ? `<a${toAttribute('href', href)}>${html}</a>` : html);

const toAttribute = (name: string, value?: string) =>
  value ? ` ${name}="${escapeHtml(value).replaceAll('"', '&quot;')}"` : '';

const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
