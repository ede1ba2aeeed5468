import { parseHtml, type HtmlNode } from '#/ui/common/html/parseHtml';

type Block = 'p' | 'h2' | 'li';

interface Format {
  readonly block: Block;
  /** Inline tags, the outermost first. */
  readonly marks: readonly string[];
}

/** A story as a plain field shows it, one line for each paragraph, with the format of each character. */
export interface FormattedText {
  readonly text: string;
  readonly formats: readonly Format[];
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
export const hasMarkup = (text: string) => /<\/[a-z][a-z\d]*>|<br\s*\/?>/i.test(text);

export function readPlainText(text: string): FormattedText {
  return { text, formats: Array<Format>(text.length).fill(PLAIN) };
}

export function readHtml(html: string): FormattedText {
  let text = '';
  const formats: Format[] = [];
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
    const mark = MARKS.get(node.tag);
    const inner: Format = {
      block: node.tag === 'li' ? 'li' : /^h\d$/.test(node.tag) ? 'h2' : format.block,
      marks: mark ? [...format.marks, mark] : format.marks,
    };
    if (node.isBlock && !isLineStart()) write('\n', format);
    node.children.forEach((child) => read(child, inner));
    if (node.isBlock && !isLineStart()) write('\n', inner);
  }

  parseHtml(html).forEach((node) => read(node, PLAIN));
  text = text.trimEnd();
  return { text, formats: formats.slice(0, text.length) };
}

/** Follows one change of the field. What was typed takes the format of what it replaces, or of its neighbour. */
export function editText({ text: former, formats }: FormattedText, text: string): FormattedText {
  const shorter = Math.min(former.length, text.length);
  let start = 0;
  while (start < shorter && former[start] === text[start]) start++;
  let end = 0;
  while (end < shorter - start && former.at(-1 - end) === text.at(-1 - end)) end++;

  const isReplacing = start + end < former.length;
  // A line that is put between two others belongs to the one before it.
  if (!isReplacing && former[start - 1] === '\n' && text.at(-1 - end) === '\n') {
    start--;
    end++;
  }
  const isBeforeLine = (former[start - 1] ?? '\n') === '\n' && (former[start] ?? '\n') !== '\n';
  let format = formats[isReplacing || isBeforeLine ? start : start - 1] ?? PLAIN;
  const typed = text
    .slice(start, text.length - end)
    .split('')
    .map((character) => {
      // A list goes on in the next line; a heading and bold words don't.
      if (character === '\n') format = format.block === 'li' ? { block: 'li', marks: [] } : PLAIN;
      return format;
    });
  return { text, formats: [...formats.slice(0, start), ...typed, ...formats.slice(former.length - end)] };
}

export function toHtml({ text, formats }: FormattedText): string {
  let offset = 0;
  const lines = text.split('\n').map((line) => {
    const own = formats.slice(offset, offset + line.length);
    offset += line.length + 1;
    const { block } = own[0] ?? PLAIN;
    const html = `<${block}>${toInlineHtml(line, own) || '<br>'}</${block}>`;
    return block === 'li' ? `<ul>${html}</ul>` : html;
  });
  return text === '' ? '' : lines.join('').replaceAll('</ul><ul>', '');
}

function toInlineHtml(line: string, formats: readonly Format[]): string {
  let html = '';
  let start = 0;
  formats.forEach(({ marks }, index) => {
    if (marks.join() === formats[index + 1]?.marks.join()) return;
    const words = escapeHtml(line.slice(start, index + 1));
    html += marks.reduceRight((inner, mark) => `<${mark}>${inner}</${mark}>`, words);
    start = index + 1;
  });
  return html;
}

const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
