/*
 * Checks how `PageScroll` turns an offset into a day and a tab, and how it scrolls to rows, with a
 * mock in place of the list. `layOut` reports the heights of the first `count` rows, so a smaller
 * count stands for a page that is still being laid out.
 */
import { DOCK_ROW, PageScroll, PINNED_ROW } from './PageScroll';

const VISIBLE = 600;
/**
 * Under the pinned row, these heights put "first" at 400, "second" at 700, "third" at 1200 and
 * "hotels" at 1580. The strip floats until 1580 + 40 - 600 = 1020.
 */
const rows = [
  { key: 'top', tab: 0, height: 400 },
  { key: PINNED_ROW, height: 40 },
  { key: 'first', day: 0, height: 300 },
  { key: 'second', day: 1, height: 500 },
  { key: 'third', day: 2, height: 300 },
  { key: DOCK_ROW, height: 80 },
  { key: 'hotels', tab: 2, height: 900 },
];

function layOut(count = rows.length) {
  const scroll = new PageScroll();
  const scrollToOffset = jest.fn();
  scroll.setList({ scrollToOffset });
  scroll.setRows(rows);
  rows.slice(0, count).forEach(({ key, height }) => scroll.setHeight(key, height));
  return { scroll, scrollToOffset };
}

it.each([
  [0, { day: 0, tab: 0, isAmongDays: false }],
  [700, { day: 1, tab: 0, isAmongDays: true }],
  [1200, { day: 2, tab: 0, isAmongDays: false }],
  [1580, { day: 2, tab: 2, isAmongDays: false }],
])('scrolled to %d, the page is at %j', (y, place) => {
  const { scroll } = layOut();
  scroll.follow(y, VISIBLE);
  expect(scroll).toMatchObject(place);
});

it('brings a row right under the pinned one, also after a row above it has grown', () => {
  const { scroll, scrollToOffset } = layOut();
  scroll.toDay(2);
  scroll.setHeight('top', 450);
  scroll.toDay(2);
  expect(scrollToOffset.mock.calls).toEqual([[{ offset: 1200 }], [{ offset: 1250 }]]);
});

it.each([
  ['once they are laid out', false, [[{ offset: 1580 }]]],
  ['unless the user has begun to scroll', true, []],
])('goes to the inclusions %s', (_, hasDragged, calls) => {
  // Six rows leave out "hotels", so the scroll has to wait for its height.
  const { scroll, scrollToOffset } = layOut(6);
  scroll.toInclusions();
  if (hasDragged) scroll.giveUp();
  scroll.setHeight('hotels', 900);
  // It grows later on, as by an insurance that is added.
  scroll.setHeight('hotels', 950);
  // With "hotels" laid out no row is missing, so the wait ends and the growth to 950 causes no
  // second scroll.
  expect(scrollToOffset.mock.calls).toEqual(calls);
});
