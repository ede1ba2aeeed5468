/*
 * Shows a card for each costed visa, with a button that adds the guidance to the itinerary or
 * removes it. The visa that was pressed is passed through `useChange` to `visaModification`,
 * together with the itinerary id from the current record.
 */
import { FAILED } from '#/features/shared/itinerary/state/getChangeActions';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import type { CostedVisa } from '#/stores/records/Itinerary';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';

import { addonCard, toggleButton } from './addonCard';
import { LineItems } from './LineItems';
import type { SectionProps } from './SectionProps';
import { useChange } from './useChange';

const TITLE = 'Visa guidance';

export function VisaGuidance({ record }: SectionProps) {
  const [, { visaModification }] = useItineraryContext();
  // One handler serves all the cards, so `isBusy` disables the buttons of every visa while one is
  // being changed. `include` is the opposite of what the pressed card showed: a visa with
  // `required` true is sent with `include: false`.
  const [toggle, isBusy] = useChange(
    ({ itinerary }, { configKey, required }: CostedVisa) =>
      visaModification({ itineraryId: itinerary.itineraryId, visaKey: configKey, include: !required }),
    FAILED,
  );

  return (
    <LineItems kind="Visa" refs={record.allVisaCostingRefs} costings={record.visaCostings}>
      {(visa) => (
        <ItineraryAddons
          {...addonCard}
          Icon="Visa"
          title={TITLE}
          // With several visas, the country tells their cards apart.
          contentTitle={record.allVisaCostingRefs?.length === 1 ? undefined : visa.country}
          contentTitleProps={{ fontWeight: '600' }}
          content="Visa assistance is to enable the entire visa process however visa filling and other requirement to be completed by customer."
          actionButtons={[
            toggleButton(visa.required, TITLE, { disabled: isBusy, onPress: () => void toggle(visa) }),
          ]}
        />
      )}
    </LineItems>
  );
}
