/*
 * Lists the booked items of the trip as an accordion and reports presses to analytics. The
 * sections are built anew on each render by `voucherSections`, which gets the navigation and the
 * ticket opener so that its rows can act on a press. The open section is remembered by its `type`,
 * and its rows are mounted just while it is open.
 */
import { observer } from 'mobx-react-lite';
import { useReducer, useState } from 'react';

import { VoucherRow } from '#/features/shared/bookedTrip/VoucherRow';
import { toBulletList } from '#/features/shared/itinerary/lineItems/toBulletList';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { Column } from '#/ui/primitives/Column';
import { IconLabel } from '#/ui/primitives/IconLabel';

import { SectionToggle } from './SectionToggle';
import { useTicketFiles } from './useTicketFiles';
import { voucherSections, type SectionRow, type VoucherAccordionSection } from './voucherSections';

const { event, click } = analyticsEvents.Bookings;

/** Everything that is booked, by kind. At most one kind is open. */
export const VoucherAccordion = observer(function VoucherAccordion({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const { openTicket, isFetching } = useTicketFiles();
  const sections = voucherSections({ navigation, openTicket });
  // The empty string matches no section, so all start closed.
  const [openType, setOpenType] = useState('');

  // Opening is recorded, closing isn't. With Flights open, a press on Hotels records Hotels and
  // swaps the two; a second press on Hotels sets the empty string and records nothing.
  const toggle = ({ type, eventType }: VoucherAccordionSection) => {
    if (type !== openType) recordEvent(event, { click: click.accordionHeader, type: eventType });
    setOpenType(type === openType ? '' : type);
  };

  return (
    <Column>
      {sections.map((section) => (
        <Column key={section.type}>
          <SectionToggle
            section={section}
            isOpen={section.type === openType}
            onPress={() => toggle(section)}
          />
          {section.type === openType && (
            <Column paddingBottom={16}>
              {section.rows.map((row, index) => (
                <WidgetBoundary key={index} data={row.record}>
                  <ItemRow row={row} eventType={section.eventType} />
                </WidgetBoundary>
              ))}
            </Column>
          )}
        </Column>
      ))}
      <FullScreenLoader isVisible={isFetching} nativeLoader />
    </Column>
  );
});

interface ItemRowProps {
  row: SectionRow;
  eventType: string;
}

/**
 * A component of its own, so that `row.describe()` runs below the row's `WidgetBoundary`. Called
 * in the accordion's own render, an error from it would arise outside that boundary.
 */
const ItemRow = observer(function ItemRow({ row, eventType }: ItemRowProps) {
  const [showsInclusions, toggleInclusions] = useReducer((shown: boolean) => !shown, false);
  // Both steps run on each press. Rows without `open` skip the first, and for rows without
  // `inclusions` the toggled state changes nothing on screen.
  const press = () => {
    recordEvent(event, { click: click.accordionVoucher, type: eventType });
    row.open?.();
    toggleInclusions();
  };
  return (
    <>
      <VoucherRow
        {...row.describe()}
        contentNumberOfLines={2}
        hideTitle={row.hideTitle}
        isProcessing={row.isProcessing}
        isDataSkipped={row.isDataSkipped}
        voucherTitle={row.voucherTitle}
        onClick={press}
      />
      {showsInclusions && row.inclusions && (
        <Column gap={8} paddingLeft={76} paddingBottom={8}>
          {toBulletList(row.inclusions).map((line, index) => (
            <IconLabel key={index} alignItems="flex-start" {...line} />
          ))}
        </Column>
      )}
    </>
  );
});
