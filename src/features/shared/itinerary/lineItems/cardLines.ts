/*
 * Builds the small pieces of data that cards show: lines of icon and text for a date or the refund
 * terms, and a strip of alerts.
 */
import { getItineraryAlertsInfo } from '#/features/shared/itinerary/alerts/getItineraryAlertsInfo';
import { describeDay } from '#/foundation/utils/describeDay';
import type { CostedItem } from '#/stores/records/CostedItem';
import type { AlertsByItem } from '#/stores/records/Itinerary';
import type { IconName } from '#/ui/primitives/iconNames';

export interface CardLine {
  icon: IconName;
  text?: string;
}

export const dateLine = ({ dayOfWeek, day, mon }: Partial<CostedItem>): CardLine => ({
  icon: 'Calendar',
  text: describeDay(dayOfWeek, day, mon),
});

/**
 * An undefined flag reads as "Non-refundable", just as false does.
 */
export const refundLine = (refundable: boolean | undefined): CardLine =>
  refundable ? { icon: 'CheckCircle', text: 'Refundable' } : { icon: 'CloseCircle', text: 'Non-refundable' };

/** The strip at the foot of a card, when its item has alerts. */
export function alertStrip(title: string, { configKey }: CostedItem, alerts: AlertsByItem | undefined) {
  // Without messages the result is undefined instead of a strip with a title and no lines.
  const messages = getItineraryAlertsInfo({ configKey, alerts });
  return messages.length > 0 ? { title, data: messages.map((text) => ({ text })) } : undefined;
}
