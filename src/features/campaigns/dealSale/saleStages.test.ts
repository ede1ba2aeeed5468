/*
 * Pins down the two decisions about a sale, which screen it opens on and what the waiting screen
 * shows, against one fixed clock. Each row gives times in hours, which are turned into a full
 * campaign state on top of the defaults.
 */
import { noCampaign } from './DealCampaignState';
import { firstScreenOf, stageOf } from './saleStages';

const HOUR = 3_600_000;
const NOW = Date.UTC(2026, 5, 1);
/**
 * A time left out becomes 0, which the code under test reads as no date, while an explicit 0 means
 * exactly now.
 */
const at = (hours?: number) => (hours === undefined ? 0 : NOW + hours * HOUR);

/** All times are in hours from now. */
interface Times {
  start?: number;
  end?: number;
  wait?: number;
  joined?: number;
}

const campaignOf = ({ start, end, wait = 0, joined }: Times) => ({
  ...noCampaign,
  saleDateInMilliSec: at(start),
  saleEndDateInMilliSec: at(end),
  defaultWaitTimeInMilliSec: wait * HOUR,
  currentUserDetail:
    joined === undefined ? undefined : { phoneNumber: '', email: '', durationInMilliSec: at(joined) },
});

// The last two rows mark the edge of the extra day: ten hours after the end a sale with a wait can
// still be joined, thirty hours after it no longer.
test.each<[Times, string]>([
  [{}, 'Static'],
  [{ wait: 1 }, 'Landing'],
  [{ start: 5, end: 50 }, 'Landing'],
  [{ start: 5 }, 'Landing'],
  [{ start: 5, end: 50, joined: -1 }, 'Waiting'],
  [{ start: -5, end: 50 }, 'Waiting'],
  [{ start: -5, end: 50, wait: 1 }, 'Landing'],
  [{ start: -50, end: -10, wait: 1 }, 'Landing'],
  [{ start: -50, end: -30, wait: 1 }, 'Waiting'],
])('a sale with %j opens on %s', (times, screen) => {
  expect(firstScreenOf(campaignOf(times), NOW)).toBe(`DealCampaign${screen}`);
});

// In the fifth row the visitor joined an hour before the start, so the nine-hour wait does not
// apply and the deals show from the start on.
test.each<[Times, object]>([
  [
    { start: 5, end: 50, wait: 1, joined: 0 },
    { view: 'countdown', until: at(5) },
  ],
  [
    { start: -5, end: 50, wait: 2, joined: -1 },
    { view: 'countdown', until: at(1) },
  ],
  [
    { start: -5, end: -1, wait: 4, joined: -2 },
    { view: 'countdown', until: at(2) },
  ],
  [{ start: -5, end: 50, wait: 2, joined: -3 }, { view: 'deals' }],
  [{ start: -1, end: 50, wait: 9, joined: -2 }, { view: 'deals' }],
  [{ start: -5, end: 50 }, { view: 'blocked' }],
  [{ start: -50, end: -10 }, { view: 'blocked' }],
  [{ start: -50, end: -10, wait: 1, joined: 0 }, { view: 'ended' }],
  [{ start: -50, end: -30 }, { view: 'ended' }],
])('a sale with %j shows %j', (times, stage) => {
  expect(stageOf(campaignOf(times), NOW)).toEqual(stage);
});
