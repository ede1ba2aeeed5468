import { readRecords } from '#/foundation/utils/readRecords';
import type { AlertsByItem } from '#/stores/records/Itinerary';

interface AlertQuery {
  configKey?: string;
  /** The alerts of one group, such as `alertMessages.HOTEL?.alerts`. */
  alerts?: AlertsByItem;
  /** The place where the messages will be shown. An alert that names no places is shown everywhere. */
  type?: 'LINE_ITEM_CARD' | 'BEFORE_YOU_BOOK';
}

/** The messages for one item. */
export function getItineraryAlertsInfo({ configKey, alerts, type = 'LINE_ITEM_CARD' }: AlertQuery): string[] {
  const ofItem = configKey ? alerts?.[configKey] : undefined;
  return readRecords(ofItem, 'message')
    .filter(({ inventory }) => !Array.isArray(inventory) || inventory.includes(type))
    .map(({ message }) => message);
}
