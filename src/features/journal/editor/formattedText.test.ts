/*
 * Checks that a story survives the way from HTML to the lines of a plain field and back, with
 * edits in between. Most cases read HTML with readHtml, pass the field's successive texts to
 * editText and compare what toHtml writes, so formats, links and pictures are judged by the saved
 * markup.
 */
import { editText, hasMarkup, readHtml, readPlainText, toHtml } from './formattedText';

const STORY =
  '<h2>Rome</h2><p>It was <b>very</b> hot &amp; loud</p><ul><li>Ice</li><li><u>Shade</u></li></ul>';

it('shows a formatted story line by line, and writes it back as it was', () => {
  const story = readHtml(STORY);
  expect(story.text).toBe('Rome\nIt was very hot & loud\nIce\nShade');
  expect(toHtml(story)).toBe(STORY);
});

// Each row replaces words in the shown text, then makes the matching replacement in STORY to get
// the expected markup. Both replace the first match.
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

describe('links and pictures', () => {
  const [A, B, C] = ['a', 'b', 'c'].map((name) => `<p><img src="https://x.example/${name}.jpg"></p>`);
  const link = (words: string) => `<a href="https://x.example/?a=&quot;&amp;b">${words}</a>`;
  const html = `${A}<p>See ${link('this')}</p>${B}<p>End</p>${C}`;

  it.each([
    [
      'words are added at both ends',
      ['Do See this\nEnd', 'Do See this\nEnd!'],
      `${A}<p>Do See ${link('this')}</p>${B}<p>End!</p>${C}`,
    ],
    [
      'the link is reworded and followed',
      ['See thaws\nEnd', 'See thaws.\nEnd'],
      `${A}<p>See ${link('thaws')}.</p>${B}<p>End</p>${C}`,
    ],
    [
      'the line below a picture is begun anew',
      ['See this\nThe End'],
      `${A}<p>See ${link('this')}</p>${B}<p>The End</p>${C}`,
    ],
    ['the lines around a picture are joined', ['See thisEnd'], `${A}<p>See ${link('this')}End</p>${B}${C}`],
    ['the field is emptied and written anew', ['', 'N', 'New'], `${A}${B}<p>New</p>${C}`],
  ])('stay when %s', (_, texts, saved) => {
    // Each text is one change of the field. Emptying it moves the offsets of the three pictures
    // from 0, 9 and 13 to 0, 0 and 1; after "New" they are 0, 0 and 4, so two stand above the line
    // and one below.
    expect(toHtml(texts.reduce(editText, readHtml(html)))).toBe(saved);
  });

  it('lose whatever could run a script', () => {
    const story = readHtml('<p><a href=" javascript:a()">A</a></p><img src="b.jpg" alt="B" onerror="b()">');
    expect(toHtml(story)).toBe('<p>A</p><p><img src="b.jpg" alt="B"></p>');
  });
});

it('keeps an emoji whole when another is typed before it', () => {
  // Both emoji begin with the same UTF-16 unit, so a plain comparison would place the change in
  // the middle of the new one.
  expect(toHtml(editText(readHtml('<p>A<b>😀</b></p>'), 'A😎😀'))).toBe('<p>A😎<b>😀</b></p>');
});

it('goes on with a list, but not with a heading, when new lines are typed key by key', () => {
  // The line typed below the heading takes the plain format of its line break, so "x" becomes a
  // paragraph. The break after "B" carries the list on to "y".
  const texts = ['A\n\nB', 'A\nx\nB', 'A\nx\nB\n', 'A\nx\nB\ny'];
  const story = texts.reduce(editText, readHtml('<h2>A</h2><ul><li>B</li></ul>'));
  expect(toHtml(story)).toBe('<h2>A</h2><p>x</p><ul><li>B</li><li>y</li></ul>');
});

it('takes plain text for plain, with its empty lines and angle brackets', () => {
  // Opening brackets alone don't count as markup; a closing tag would. The empty line is written
  // as a paragraph with a line break and read back as one.
  const text = '<gasp> 1 < 2\n\nThe end';
  expect(hasMarkup(text)).toBe(false);
  expect(readHtml(toHtml(readPlainText(text))).text).toBe(text);
});
