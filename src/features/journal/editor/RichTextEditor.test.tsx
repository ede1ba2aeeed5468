/*
 * Checks both directions of the traffic between RichTextEditor and its page without a browser. The
 * scripts sent to the page are collected and run against a fake window, and messages from the page
 * are fired by hand to see which body the editor passes to onChange.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '#/ui/primitives/ThemeProvider';
import { theme } from '#/ui/tokens/colors';
import { sentToPages } from '#tests/device/WebView';

import { RichTextEditor } from './RichTextEditor';

/**
 * Holds what a script's string literal has to escape: both quotes, a backslash and three kinds of
 * line break.
 */
const STORED = '<p>"It\'s" a\\b\n\u2028\u2029<em>here</em></p>';

function openEditor(storedText: string) {
  // The array is shared by the tests, so scripts from an earlier one must go.
  sentToPages.length = 0;
  let body = storedText;
  render(
    <ThemeProvider theme={theme}>
      <RichTextEditor
        ref={null}
        storedText={storedText}
        isEditing
        onChange={(changed) => (body = changed)}
        onEditingChange={() => {}}
      />
    </ThemeProvider>,
  );
  return () => body;
}

const pageSends = (message: object) =>
  fireEvent(screen.getByLabelText('Story'), 'message', JSON.stringify(message));

it('hands the stored text to the page intact, before the placeholder and the styles', () => {
  openEditor(STORED);
  pageSends({ isMounted: true });

  const calls: unknown[] = [];
  // Any function name that the scripts look up on this window records its name and argument, in
  // the order of the calls.
  const page = new Proxy({}, { get: (_, name) => (text: string) => calls.push([name, text]) });
  const scripts = sentToPages.map((sent) => ('script' in sent ? sent.script : '')).join('');
  expect(scripts).not.toMatch(/[\n\u2028\u2029]/);
  new Function('window', scripts)(page);
  expect(calls).toEqual([
    ['setDefaultValue', STORED],
    ['setEditorPlaceholder', 'Write a captivating story...'],
    ['setEditorStyleSheet', expect.any(String)],
  ]);
});

// With a stored text the first state is the baseline; a new story has one already, so its first
// letter counts.
it.each([
  ['the page never answers', STORED, [], STORED],
  ['the page only repeats it in its own markup', STORED, ['<p>same</p>'], STORED],
  ['it was changed', STORED, ['<p>same</p>', '<p>new</p>\r\n', ''], '<p>new</p>'],
  ['it was deleted', STORED, ['<p>same</p>', '<p><br></p>'], ''],
  ['one letter was typed into a new story', '', ['<p>a</p>'], '<p>a</p>'],
])('saves the right body when %s', (_, stored, states, saved) => {
  const retrieve = openEditor(stored);
  states.forEach((editorState) => pageSends({ editorState }));
  expect(retrieve()).toBe(saved);
});
