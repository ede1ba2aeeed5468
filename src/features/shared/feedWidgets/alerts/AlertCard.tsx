/*
 * Shows the trip's notices as a stack of cards, where a tap on one opens what it points to through
 * `openFromWidget`.
 */
import { openFromWidget, type FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import { readRecords } from '#/foundation/utils/readRecords';
import type { AlertCardData } from '#/stores/records/TripFeedWidget';

import { AlertCardItem, colorOfAlert } from './AlertCardItem';
import { SwipeCardStack } from './SwipeCardStack';

export interface AlertCardProps extends FeedWidgetProps, AlertCardData {
  /** Called with false while a card is dragged, and with true afterwards. */
  toggleScrollLock?: (isEnabled: boolean) => void;
}

/** Short notices about the trip. */
export function AlertCard({
  elements,
  canDismiss = false,
  toggleScrollLock,
  containerStyle,
  ...widget
}: AlertCardProps) {
  // `canSwipe` must be passed explicitly, because the stack allows swiping by default and this
  // card doesn't. A drag reports true, which is turned round here: scrolling is enabled when
  // nothing is dragged.
  return (
    <SwipeCardStack
      style={containerStyle}
      cards={readRecords(elements)}
      colorOf={colorOfAlert}
      cardHeight={104}
      emptyText="All Done!"
      canSwipe={canDismiss}
      onDrag={(isDragging) => toggleScrollLock?.(!isDragging)}
    >
      {(alert) => <AlertCardItem {...alert} action={() => openFromWidget(widget, alert)} />}
    </SwipeCardStack>
  );
}
