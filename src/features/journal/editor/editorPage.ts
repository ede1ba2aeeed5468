/*
 * Builds the web page that holds the rich-text editor: its styles, its markup and the script
 * inside it. The script puts functions on window for the app to call and then sends isMounted. Its
 * toHtml rewrites content both when a story is set and when an edit is reported, so the same few
 * tags pass in either direction. EMPTY_CONTENT is shared by the markup, the script and
 * RichTextEditor, which recognises an emptied story by comparing with it.
 */
import { buildSettings } from '#/platform/buildSettings';
import { createUuid } from '#/platform/device/createUuid';
import { CONSTANT_black1, CONSTANT_shade2 } from '#/ui/tokens/colors';

import { LINK_URL, PICTURE_URL } from './safeUrls';

/** What the page sends when all its text has been deleted. */
export const EMPTY_CONTENT = '<p><br></p>';

/**
 * The page puts this into a style element of its own, so the import stays the first rule, where
 * CSS requires it. The line breaks can go because each line ends with a semicolon or a brace.
 */
export const editorStyleSheet = `
  @import url("${buildSettings.webFontsUrl}css?family=Source+Sans+Pro:400,600");
  #editor { font: 15px/26px "Source Sans Pro", sans-serif; color: ${CONSTANT_black1}; }
  #editor h2 { font-weight: 600; font-size: 18px; line-height: 28px; }
  #editor li { line-height: 32px; }
`.replaceAll('\n', '');

/**
 * In force before the app sends its style sheet. The minimum height lets a tap below the last line
 * land in the editor, and border-box counts the padding within that height. The placeholder is the
 * aria-label, drawn while the class "empty" is set; being absolute it takes no room from the text,
 * and without pointer events a tap goes through it.
 */
const LAYOUT = `
  html, body { height: 100%; margin: 0; background: white; }
  #editor { box-sizing: border-box; min-height: 100%; padding: 12px 24px; outline: 0; overflow-wrap: anywhere; }
  #editor.empty::before { content: attr(aria-label); position: absolute; color: ${CONSTANT_shade2}; pointer-events: none; }
  p, h2, ul { margin: 0; }
  ul { padding-left: 20px; }
  img { max-width: 100%; }
`;

// Kept as text: Hermes can't give the source of a function.
const SCRIPT = String.raw`
  const editor = document.getElementById('editor');
  const MARKS = { B: 'b', STRONG: 'b', I: 'i', EM: 'i', U: 'u' };
  const BLOCKS = /^(P|DIV|H\d|LI|UL|OL|BLOCKQUOTE|PRE|TR)$/;
  const UNSEEN = /^(SCRIPT|STYLE|IFRAME|OBJECT|NOSCRIPT|TEMPLATE|svg|math)$/;

  const escapeHtml = (text) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');
  const toAttribute = (name, value) =>
    value ? ' ' + name + '="' + escapeHtml(value).replace(/"/g, '&quot;') + '"' : '';
  const urlOf = (node, name, safe) => (safe.test(node.getAttribute(name) || '') ? node.getAttribute(name) : '');

  // An inline element's opening and closing tag, if it is one that a story keeps.
  function markOf(node) {
    const href = node.nodeName === 'A' && urlOf(node, 'href', ${LINK_URL});
    if (href) return ['<a' + toAttribute('href', href) + '>', '</a>'];
    const tag = MARKS[node.nodeName];
    return tag && ['<' + tag + '>', '</' + tag + '>'];
  }

  // Writes the content anew from its text, formats, links and pictures, so no other tag or attribute survives.
  function toHtml(root) {
    const lines = [];
    let line;
    function write(html, block, marks) {
      if (!line) lines.push((line = { block, html: '' }));
      line.html += marks.reduce((inner, [opening, closing]) => opening + inner + closing, html);
    }
    function read(node, block, marks) {
      if (node.nodeType === Node.TEXT_NODE) {
        if (line || node.data.trim()) write(escapeHtml(node.data.replace(/[\r\n]+/g, ' ')), block, marks);
      } else if (node.nodeName === 'IMG') {
        const src = urlOf(node, 'src', ${PICTURE_URL});
        if (src) write('<img' + toAttribute('src', src) + toAttribute('alt', node.alt) + '>', block, marks);
      } else if (node.nodeName === 'BR') {
        if (!line) lines.push({ block, html: '<br>' });
        line = undefined;
      } else if (!UNSEEN.test(node.nodeName)) {
        const name = node.nodeName;
        const inner = name === 'LI' ? 'li' : /^H\d$/.test(name) ? 'h2' : block;
        const mark = markOf(node);
        if (BLOCKS.test(name)) line = undefined;
        node.childNodes.forEach((child) => read(child, inner, mark ? [mark, ...marks] : marks));
        if (BLOCKS.test(name)) line = undefined;
      }
    }
    read(root, 'p', []);
    const blocks = lines.map(({ block, html }) => {
      const element = '<' + block + '>' + html + '</' + block + '>';
      return block === 'li' ? '<ul>' + element + '</ul>' : element;
    });
    return blocks.join('').replace(/<\/ul><ul>/g, '') || '${EMPTY_CONTENT}';
  }

  function blockType() {
    const node = getSelection().anchorNode;
    const element = node && (node.closest ? node : node.parentElement);
    if (element && element.closest('li')) return 'unordered-list-item';
    return element && element.closest('h2') ? 'header-two' : 'unstyled';
  }

  function send(message) {
    // A heading is bold by itself.
    const styles = (blockType() === 'header-two' ? ['UNDERLINE'] : ['BOLD', 'UNDERLINE'])
      .filter((style) => document.queryCommandState(style));
    const cursor = { blockType: blockType(), styles: styles.join(',') || undefined };
    window.ReactNativeWebView.postMessage(JSON.stringify({ ...cursor, ...message }));
  }

  function sendContent() {
    const editorState = toHtml(editor);
    editor.classList.toggle('empty', editorState === '${EMPTY_CONTENT}');
    send({ editorState });
  }

  window.setDefaultValue = (html) => {
    // A template runs no script and loads nothing.
    const template = document.createElement('template');
    template.innerHTML = html;
    editor.innerHTML = toHtml(template.content);
    sendContent();
  };
  window.setEditorPlaceholder = (text) => editor.setAttribute('aria-label', text);
  window.setEditorStyleSheet = (css) => {
    document.head.appendChild(document.createElement('style')).textContent = css;
  };
  window.focusTextEditor = () => {
    editor.focus();
    send({ isFocused: true });
  };
  window.blurTextEditor = () => editor.blur();
  window.toggleInlineStyle = (style) => {
    editor.focus();
    document.execCommand(style);
    send({});
  };
  window.toggleBlockType = (type) => {
    editor.focus();
    const former = blockType();
    const next = type === former ? 'unstyled' : type;
    if (former === 'unordered-list-item') document.execCommand('insertUnorderedList');
    document.execCommand('formatBlock', false, next === 'header-two' ? 'h2' : 'p');
    if (next === 'unordered-list-item') document.execCommand('insertUnorderedList');
    sendContent();
  };

  editor.addEventListener('input', sendContent);
  // Not on "focus": the layout would shift under a finger that is still down.
  editor.addEventListener('click', () => send({ isFocused: true }));
  editor.addEventListener('keydown', () => send({ isFocused: true }));
  editor.addEventListener('drop', (event) => event.preventDefault());
  editor.addEventListener('paste', (event) => {
    event.preventDefault();
    document.execCommand('insertText', false, event.clipboardData.getData('text/plain'));
  });
  document.addEventListener('selectionchange', () => send({}));
  document.execCommand('defaultParagraphSeparator', false, 'p');
  send({ isMounted: true });
`;

/** The rich-text editor as a page for the web view. Only its own script and the app's calls may run in it. */
export function createEditorPage(): string {
  // The policy and the script element must carry the same nonce, or the browser refuses the script
  // and isMounted never comes.
  const nonce = createUuid();
  // Whatever isn't named here falls to default-src and is refused, such as frames and requests
  // made by a script. An inline event handler can't carry the nonce, so it doesn't run. Inline
  // styles are needed for LAYOUT and for the sheet that setEditorStyleSheet adds, and the fonts
  // address for the import in that sheet.
  const policy = `default-src 'none'; script-src 'nonce-${nonce}' 'unsafe-eval'; style-src 'unsafe-inline' ${buildSettings.webFontsUrl}; font-src *; img-src * data:`;
  // The script stands after the editor element because it looks that element up at once. The
  // element starts out empty and marked so, since setDefaultValue isn't called for a new story.
  // SCRIPT goes in as it is, so it must not contain a closing script tag, even in a string: the
  // HTML parser would end the script there.
  return `<!doctype html><html lang="en"><head>
    <meta http-equiv="Content-Security-Policy" content="${policy}">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>${LAYOUT}</style>
  </head><body>
    <div id="editor" class="empty" role="textbox" aria-multiline="true" contenteditable="true">${EMPTY_CONTENT}</div>
    <script nonce="${nonce}">${SCRIPT}</script>
  </body></html>`;
}
