import { formatPrice } from '#/foundation/utils/formatPrice';
import { readRecords } from '#/foundation/utils/readRecords';
import type { RoomOffer } from '#/ui/kit/propertyDetailsCard/RoomOffer';

import { getMealType, getRoomInclusions } from './describeRoom';
import { getItemPriceDiff } from './getItemPriceDiff';
import type { RoomOption } from './RoomOptions';

export interface RoomPricing {
  displayCurrency?: string;
  /** The identifier of the room that the stay has now. */
  selectedRoomIdentifier?: string;
  /** The total of the trip. Options that only have a price difference show the total that they lead to. */
  totalCost?: number;
  /** Leaves out the price of the current room. */
  hideRoomPublishedCost?: boolean;
}

/** Describes one rate for the card of its room. */
export function toRoomOffer(option: RoomOption, pricing: RoomPricing, picked?: RoomOption): RoomOffer {
  const { identifier, publishedCost, diff } = option;
  const { displayCurrency, selectedRoomIdentifier } = pricing;
  const isCurrent = identifier === selectedRoomIdentifier;
  const meals = readRecords(option.mealOptions);
  const meal = meals.find(({ selected }) => selected) ?? meals[0];
  const amount = isCurrent && pricing.hideRoomPublishedCost ? 0 : amountOf(option, pricing.totalCost);
  return {
    ...getRoomInclusions(option),
    identifier,
    price: amount ? formatPrice(amount, displayCurrency) : 0,
    priceDiff: diff && !publishedCost && !isCurrent ? formatPrice(diff.diffCost, displayCurrency) : 0,
    priceIncreasedBy: diff?.diffChangeType === 'PRICEINCREASE',
    samePrice: diff?.diffChangeType === 'NONE',
    isSelected: picked ? identifier === picked.identifier : isCurrent,
    isSoldOut: option.soldOut,
    mealType: getMealType(meal?.mealCode),
  };
}

function amountOf({ publishedCost, addOnCost, diff }: RoomOption, totalCost?: number): number {
  if (publishedCost) return publishedCost + (addOnCost ?? 0);
  return totalCost ? totalCost + getItemPriceDiff(diff) : 0;
}
