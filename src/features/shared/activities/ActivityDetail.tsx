/*
 * Lays out the page of one activity: a banner with the main facts, then alerts, inclusions,
 * exclusions and a closing element. The facts come from the activity itself, while city and date
 * are passed separately because they belong to its place in a trip. The lists arrive as HTML and
 * are cut into plain texts before they are drawn.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { InformationCard } from '#/features/shared/hotels/page/InformationCard';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { dateLine, refundLine } from '#/features/shared/itinerary/lineItems/cardLines';
import { htmlToPlainText } from '#/foundation/utils/htmlToPlainText';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import { BannerBack } from '#/ui/common/headers/BannerBack';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { SpeedboatTransfer } from '#/ui/kit/SpeedboatTransfer';
import { Box } from '#/ui/primitives/Box';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { CONSTANT_activityLargePlaceHolder } from '#/ui/tokens/images';

import { describeTour, durationLines } from './describeActivity';

/**
 * Passing null as findCardElement ends the page with nothing, since the default replaces undefined
 * alone.
 */
interface ActivityDetailProps {
  activityData: Activity;
  /** Where and when it takes place. */
  activityOtherDetails?: Partial<Pick<CostedActivity, 'cityText' | 'dayOfWeek' | 'day' | 'mon'>>;
  alerts?: readonly string[];
  /** Ends the page, in place of the coin. */
  findCardElement?: ReactNode;
}

/** The scrolling page of one activity, with its own back button. */
export function ActivityDetail({
  activityData,
  activityOtherDetails: { cityText, dayOfWeek, day, mon } = {},
  alerts,
  findCardElement = <FindCoinWidget />,
}: ActivityDetailProps) {
  const { mainPhoto, title, refundable, selectedTourGrade } = activityData;
  // The weekday decides whether there is a date line; a day or month without it shows nothing. An
  // array, so that no date simply adds no line.
  const dateLines = dayOfWeek ? [dateLine({ dayOfWeek, day, mon })] : [];

  // The banner text joins what is present: "Half day tour" and "Goa" give "Half day tour at Goa",
  // and if one is missing the other stands without the "at".
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Box marginBottom={4} backgroundColor="surface">
        <SpeedboatTransfer
          variant="banner"
          image={getImgixUrl({ src: mainPhoto || CONSTANT_activityLargePlaceHolder })}
          title={title}
          text={[describeTour(activityData), cityText].filter(Boolean).join(' at ')}
          inclusion={{ data: [...durationLines(activityData), ...dateLines, refundLine(refundable)] }}
        />
        <BannerBack shadeHeight={100} />
      </Box>
      <InformationCard list={alerts} />
      <ItemSection title="Inclusions" items={toItems(selectedTourGrade?.inclusion)} isIncluded />
      <ItemSection title="Exclusions" items={toItems(selectedTourGrade?.exclusion)} />
      {findCardElement}
    </ScrollView>
  );
}

/** The items of an HTML list. What follows the last "</li>" is none. */
const toItems = (html?: string) =>
  (html ?? '')
    .replace(/<\/?ul>|<li>/g, '')
    .split('</li>')
    .slice(0, -1)
    .map((item) => htmlToPlainText(item));

interface ItemSectionProps {
  title: string;
  /**
   * Made by toItems, which removes the list and opening item tags and splits at the closing ones.
   * Two items, Lunch and Guide, give three pieces, the last being what follows the final closing
   * tag, and that one is dropped. Text with no closing item tag therefore yields no items.
   */
  items: readonly string[];
  /**
   * Chooses a check mark in the brand colour; otherwise the item gets a cross in the danger
   * colour.
   */
  isIncluded?: boolean;
}

/**
 * An empty list removes the whole section, so no title is left standing alone. The index serves as
 * key because the items are bare texts that may repeat.
 */
function ItemSection({ title, items, isIncluded }: ItemSectionProps) {
  if (items.length === 0) return null;
  return (
    <SectionContainer title={title} paddingHorizontal={16}>
      {items.map((item, index) => (
        <IconLabel
          key={index}
          icon={isIncluded ? 'Check' : 'Close'}
          label={item}
          alignItems="flex-start"
          gap={10}
          iconProps={{ width: 14, height: 20, fill: isIncluded ? 'brand' : 'danger' }}
          labelProps={{ variant: 'body', color: 'textSecondary' }}
        />
      ))}
    </SectionContainer>
  );
}
