import { editText, hasMarkup, readHtml, readPlainText, toHtml } from './formattedText';

const STORY =
  '<h2>Rome</h2><p>It was <b>very</b> hot &amp; loud</p><ul><li>Ice</li><li><u>Shade</u></li></ul>';

it('shows a formatted story line by line, and writes it back as it was', () => {
  const story = readHtml(STORY);
  expect(story.text).toBe('Rome\nIt was very hot & loud\nIce\nShade');
  expect(toHtml(story)).toBe(STORY);
});

it.each([
  ['within bold words', 'very', 'veeery', 'very', 'veeery'],
  ['at the start of a heading', 'Rome', 'In Rome', '>Rome', '>In Rome'],
  ['a line after a heading', 'Rome', 'Rome\nHello', '</h2>', '</h2><p>Hello</p>'],
  ['a line in a list', 'Ice', 'Ice\nWater', 'Ice</li>', 'Ice</li><li>Water</li>'],
  ['markup', 'hot', '<script>', 'hot', '&lt;script&gt;'],
  ['a deletion across lines', 'loud\nIce\n', 'loud\n', '<li>Ice</li>', ''],
])('keeps the other formats when the change is %s', (_, words, typed, markup, changedMarkup) => {
  const story = readHtml(STORY);
  expect(toHtml(editText(story, story.text.replace(words, typed)))).toBe(
    STORY.replace(markup, changedMarkup),
  );
});

it('goes on with a list, but not with a heading, when new lines are typed key by key', () => {
  const texts = ['A\n\nB', 'A\nx\nB', 'A\nx\nB\n', 'A\nx\nB\ny'];
  const story = texts.reduce(editText, readHtml('<h2>A</h2><ul><li>B</li></ul>'));
  expect(toHtml(story)).toBe('<h2>A</h2><p>x</p><ul><li>B</li><li>y</li></ul>');
});

it('takes plain text for plain, with its empty lines and angle brackets', () => {
  const text = '<gasp> 1 < 2\n\nThe end';
  expect(hasMarkup(text)).toBe(false);
  expect(readHtml(toHtml(readPlainText(text))).text).toBe(text);
});
