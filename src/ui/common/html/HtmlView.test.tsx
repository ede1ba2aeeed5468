/*
 * Renders markup through `HtmlView` and compares the text that ends up in the tree, then checks
 * links, failures and `isHtml`. Opening links and logging are mocked, so their calls can be
 * examined and no link is really opened.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { openUrl } from '#/foundation/links/openUrl';
import { logError } from '#/foundation/logging/logError';

import { HtmlView } from './HtmlView';
import { isHtml } from './isHtml';

jest.mock('#/foundation/links/openUrl');
jest.mock('#/foundation/logging/logError');

/**
 * Joins the strings of the whole tree with nothing between them, so two paragraphs read 'OneTwo'.
 * A stray blank between blocks would show up here.
 */
const drawnText = () => {
  const texts: string[] = [];
  const visit = (node: ReturnType<typeof screen.toJSON> | string) => {
    if (typeof node === 'string') texts.push(node);
    else if (Array.isArray(node)) node.forEach(visit);
    else node?.children?.forEach(visit);
  };
  visit(screen.toJSON());
  return texts.join('');
};

test.each([
  ['a break between words', '<p>Check\r\n  in <b>at</b>\n2 pm</p>', 'Check in at 2 pm'],
  ['breaks between blocks', '<div>\n<p>One</p>\n\n<p>Two</p>\n</div>', 'OneTwo'],
  ['a broken line', 'One<br/>\n two', 'One\ntwo'],
  ['entities', 'Fees &amp; taxes&nbsp;&lt; &#8377;5', 'Fees & taxes\u00a0< ₹5'],
  ['items without a list', '<li>Tea</li><li>Rice</li>', '•Tea•Rice'],
  ['a numbered list in a list', '<ul><li>Two<ol><li>A</li><li>B</li></ol></li></ul>', '•Two1.A2.B'],
  ['scripts and styles', 'Hi<script>alert(1)</script><style>b{}</style><!-- no -->', 'Hi'],
  ['tags that are never closed', '<p>Beach <b>villa', 'Beach villa'],
  ['nothing', undefined, ''],
])('draws %s', (_, html, text) => {
  render(<HtmlView html={html} />);
  expect(drawnText()).toBe(text);
});

it('opens links by way of the app', () => {
  // The link's name is put together from its own text and the nested `<i>`. `onclick` is parsed
  // like other attributes, but drawing reads only `href`.
  render(<HtmlView html='<a href="https://a.example/visa" onclick="steal()">Read <i>more</i></a>' />);
  fireEvent.press(screen.getByRole('link', { name: 'Read more' }));
  expect(openUrl).toHaveBeenCalledWith('https://a.example/visa');
});

it('leaves out what cannot be drawn, tells of it once, and draws the next text', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // An object in place of a string makes the drawing fail inside the error boundary.
  const markup = { not: 'a text' } as unknown as string;
  render(<HtmlView html={markup} />);
  expect(screen.toJSON()).toBeNull();
  expect(logError).toHaveBeenCalledTimes(1);
  expect(logError).toHaveBeenCalledWith(
    'Invalid HTML data found',
    expect.objectContaining({ html: markup, error: expect.any(Error) }),
  );

  // The new `html` also reaches the boundary as its `data`, and the test expects it to draw its
  // content again then.
  screen.rerender(<HtmlView html="Back" />);
  expect(screen.getByText('Back')).toBeOnTheScreen();
});

// A letter must follow '<' directly, and a '>' must come somewhere after it, even on a later line.
// '1 < 2 and 3 > 2' has a blank there, '<3 >' a digit, and 'ends in <b' lacks the '>'.
test.each([
  ['a <b>bold</b> word', true],
  ['<P\nclass="a">', true],
  ['1 < 2 and 3 > 2', false],
  ['<3 >', false],
  ['ends in <b', false],
])('"%s" is HTML: %s', (text, answer) => {
  expect(isHtml(text)).toBe(answer);
});
