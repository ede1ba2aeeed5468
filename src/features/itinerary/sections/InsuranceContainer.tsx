/*
 * Shows a card for each costed insurance, whether it is part of the trip or only on offer. Adding,
 * deleting and changing the plan all run through the single `modify` of the card, which sends one
 * `insuranceModification` request built from the current record. The first plan in `plansList` is
 * treated as the selected one, for the card as well as for the request. A new plan is picked on
 * the listing screen, which gets a callback into `modify`.
 */
import { useNavigation } from '@react-navigation/native';

import { toBulletList } from '#/features/shared/itinerary/lineItems/toBulletList';
import { FAILED } from '#/features/shared/itinerary/state/getChangeActions';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_INSURANCE_LISTING } from '#/foundation/constants/routeNames';
import type { CostedInsurance } from '#/stores/records/Itinerary';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';

import { addonCard, toggleButton } from './addonCard';
import { LineItems } from './LineItems';
import type { SectionProps } from './SectionProps';
import { useChange } from './useChange';

const INCLUDED =
  'This is the average cost. Depending on the actual age of the travellers, the final cost will vary. We will update you when it does,be rest assured.';
const OFFERED =
  'Add Insurance to save on un-planned emergencies like lost passport, medical emergency, lost baggage etc. On an average it costs less than 20 Euros per person. Make a smart choice now.';

export function InsuranceContainer({ record }: SectionProps) {
  return (
    <LineItems kind="Insurance" refs={record.allInsuranceCostingRefs} costings={record.insuranceCosting}>
      {(insurance) => <InsuranceCard insurance={insurance} itineraryId={record.itinerary.itineraryId} />}
    </LineItems>
  );
}

function InsuranceCard({ insurance, itineraryId }: { insurance: CostedInsurance; itineraryId: string }) {
  const navigation = useNavigation();
  const [, { insuranceModification }] = useItineraryContext();
  const { configKey, required, countries = [], plansList } = insurance;
  const plan = plansList?.[0];
  // `||` makes an empty plan name fall back too. Countries France and Italy give "Travel insurance
  // for France, Italy".
  const title = plan?.insuranceName || `Travel insurance for ${countries.join(', ')}`;

  // All three actions share this handler, so `isBusy` disables both buttons of the card together.
  // `FAILED` is the message for a traveller who leaves before the record is ready.
  const [modify, isBusy] = useChange(
    ({ insuranceCosting }, type: 'ADD' | 'DELETE' | 'CHANGE', chosenPlanId?: string) => {
      const latest = insuranceCosting?.costingById?.[configKey];
      // A plan picked on the listing wins. "Add" and "Delete" pass none and use the first plan of
      // the current record, which may differ from the plan on the card.
      const planId = chosenPlanId ?? latest?.plansList?.[0]?.planId;
      // `ADD` sends `include: true` with both flags false, `DELETE` sends `include: false` with
      // `isDelete`, and `CHANGE` sends `include: true` with `isChange`.
      return insuranceModification({
        request: { itineraryId, configKey, planId, include: type !== 'DELETE' },
        isDelete: type === 'DELETE',
        isChange: type === 'CHANGE',
      });
    },
    FAILED,
  );

  const openPlans = () =>
    navigation.navigate(SCREEN_INSURANCE_LISTING, {
      itineraryId,
      configKey,
      selectedPlanId: plan?.planId,
      // Unlike the toggle below, this hands the result of `modify` back to its caller.
      cta: (planId) => modify('CHANGE', planId),
    });

  const toggle = toggleButton(required, title, {
    disabled: isBusy,
    onPress: () => void modify(required ? 'DELETE' : 'ADD'),
  });
  // Used only when the insurance is included, since there is no plan to change before it has been
  // added.
  const change = {
    buttonProps: { text: 'Change', 'aria-label': `Change ${title}`, disabled: isBusy, onPress: openPlans },
  };

  return (
    <ItineraryAddons
      {...addonCard}
      Icon="Insurance"
      title={title}
      contentTitle={required ? INCLUDED : OFFERED}
      content={toBulletList(plan?.inclusions)}
      defaultNumberOfItems={3}
      actionButtons={required ? [toggle, change] : [toggle]}
    />
  );
}
