/*
 * Checks the two steps that turn the back end's rooms into cards: the grouping into types, and the
 * description of a single rate with its price. Both are plain functions, so the tables feed them
 * records directly and compare the results without rendering anything.
 */
import { countAlternatives, groupRoomOptions } from './groupRoomOptions';
import type { RoomOption } from './RoomOptions';
import { toRoomOffer } from './toRoomOffer';

const room = (identifier: string, roomDescription: string, ourCost: number) => ({
  identifier,
  name: roomDescription,
  roomDescription,
  ourCost,
});

// Rooms are parted by spaces and types by bars. Only "Suite" equals a room's description, so only
// there the current type moves to the front. Otherwise the types follow their cheapest rooms:
// Garden 40, Sea 50, Suite 80.
test.each([
  ['Suite', 'suite2 suite1 | garden2 garden1 | sea'],
  ['unknown', 'garden2 garden1 | sea | suite2 suite1'],
])('with a current room of the type code "%s" the options are grouped as %s', (roomTypeCode, order) => {
  // "sea" comes twice and the first entry counts, so its price is 50 and not 10. With 10 it would
  // lead the second order.
  const types = groupRoomOptions({
    currentRoomCostingVO: { ...room('suite1', 'Suite', 90), roomTypeCode },
    roomCostingVOList: [
      room('sea', 'Sea', 50),
      room('garden1', 'Garden', 60),
      room('garden2', 'Garden', 40),
      room('sea', 'Sea', 10),
      room('suite2', 'Suite', 80),
    ],
  });
  const identifiers = types.map(({ rawRoomsData }) =>
    rawRoomsData.map(({ identifier }) => identifier).join(' '),
  );
  expect(identifiers.join(' | ')).toBe(order);
  // Five distinct rooms less the current one.
  expect(countAlternatives(types)).toBe(4);
});

test('a refused request leaves nothing to choose from', () => {
  expect([groupRoomOptions(), groupRoomOptions({}), countAlternatives([])]).toEqual([[], [], 0]);
});

const differs = (diffChangeType: string, diffCost: number) => ({ diff: { diffChangeType, diffCost } });

// A published cost wins over a difference: 900 + 50 gives 950, and the increase of 5 is ignored.
// Without one, the difference is applied to the trip's total: 900 - 200 = 700 and 900 + 200 =
// 1,100.
test.each([
  [
    { publishedCost: 900, addOnCost: 50, ...differs('PRICEINCREASE', 5) },
    { price: '₹950', priceDiff: 0 },
  ],
  [{ publishedCost: 900 }, { price: '₹900' }],
  [differs('PRICEDECREASE', 200), { price: '₹700', priceDiff: '₹200', priceIncreasedBy: false }],
  [differs('PRICEINCREASE', 200), { price: '₹1,100', priceDiff: '₹200', priceIncreasedBy: true }],
  [differs('NONE', 0), { price: '₹900', priceDiff: '₹0', samePrice: true }],
  [
    { identifier: 'current', ...differs('NONE', 0) },
    { price: 0, priceDiff: 0, isSelected: true },
  ],
  [{ mealOptions: [{ mealCode: 'BB' }] }, { mealType: 'Half Board' }],
  [{ mealOptions: [{ mealCode: 'HB' }, { mealCode: 'AI', selected: true }] }, { mealType: 'All Inclusive' }],
  [
    {
      extraInclusions: [
        { title: 'Special offer', text: ['Fruit'] },
        { title: 'Honeymoon SPECIAL', text: ['Cake'] },
      ],
    },
    { specialInclusions: ['Cake'], honeymoonInclusion: { data: ['Cake'] }, standardInclusion: null },
  ],
])('on a trip of 900 the option %j is offered as %j', (fields, offer) => {
  // The fields come last so that a case can replace the identifier. With "current" the option is
  // the room that the stay has, whose price is hidden.
  const option = { identifier: 'other', name: 'Sea', ...fields } as RoomOption;
  const pricing = { totalCost: 900, selectedRoomIdentifier: 'current', hideRoomPublishedCost: true };
  // Compares only the fields that a case names, so each row can stay with the one rule it covers.
  expect(toRoomOffer(option, pricing)).toMatchObject(offer);
});
