/*
 * Checks with a table which stories are chosen, and in which order, for an open type, the
 * available batches and the date of the campaign last seen.
 */
import type { StoryBatch } from '#/stores/records/Story';

import { chooseWelcomeStories } from './chooseWelcomeStories';

/**
 * Each batch holds one story with the id of the batch, so the expected result can be written as a
 * list of names. Without `meta` the batch has none at all, which differs from one whose `meta`
 * lacks a date.
 */
const batch = (id: string, meta?: Partial<StoryBatch['meta']>): StoryBatch => ({
  stories: [{ id, image: '', duration: 1000 }],
  meta: meta && { currentBatchId: id, currentBatchName: id, nextBatchId: null, ...meta },
});
const welcome = batch('welcome');
const campaign = batch('campaign', { updatedDateInMillis: 2000 });
const mine = batch('mine');

// The campaign dates from 2000, so a seen date of 2000 leaves it out and 1999 lets it in. The key
// '98' is the phone number passed below, and its batch comes between the welcome and the campaign.
test.each([
  ['who logs in', 'LOGIN', { welcome, campaign, '98': mine }, undefined, ['welcome', 'mine', 'campaign']],
  ['who knows the campaign', 'NEW_USER', { welcome, campaign }, 2000, ['welcome']],
  ['who knows an older campaign', 'LOGIN', { welcome, campaign }, 1999, ['welcome', 'campaign']],
  ['who has been here before', 'CAMPAIGN', { welcome, campaign, '98': mine }, 1999, ['campaign']],
  ['whoever meets a campaign of unknown date', 'CAMPAIGN', { campaign: batch('old', {}) }, 1, ['old']],
  ['nobody, when the campaign is unfinished', 'CAMPAIGN', { campaign: batch('draft') }, undefined, []],
] as const)('stories for %s', (_, openType, batches, seenCampaignDate, expected) => {
  const stories = chooseWelcomeStories(batches, { openType, mobileNumber: '98', seenCampaignDate });
  expect(stories.map(({ id }) => id)).toEqual(expected);
});
