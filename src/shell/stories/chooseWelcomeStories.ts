import type { WelcomeStoriesOpenType } from '#/stores/AppOverlayStore';
import type { StoriesPage, Story } from '#/stores/records/Story';

interface Occasion {
  openType: WelcomeStoriesOpenType;
  mobileNumber?: string;
  /** The date of the campaign that was current when the stories were last closed, in milliseconds. */
  seenCampaignDate?: number;
}

/** What there is to tell somebody who has just come in. */
export function chooseWelcomeStories(
  batches: NonNullable<StoriesPage['default']>,
  { openType, mobileNumber, seenCampaignDate }: Occasion,
): Story[] {
  const { welcome, campaign } = batches;
  const isNamed = mobileNumber === 'welcome' || mobileNumber === 'campaign';
  const personal = mobileNumber && !isNamed ? batches[mobileNumber] : undefined;
  const greeting = openType === 'CAMPAIGN' ? [] : [...(welcome?.stories ?? []), ...(personal?.stories ?? [])];

  const changedAt = campaign?.meta?.updatedDateInMillis;
  const isNews = !changedAt || !seenCampaignDate || changedAt > seenCampaignDate;
  return campaign?.meta && isNews ? [...greeting, ...campaign.stories] : greeting;
}
