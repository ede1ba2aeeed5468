/*
 * Shows the building blocks of a voucher: stay times, collapsible notes, list rows, buttons,
 * headers and alerts. The texts are shared constants, so variants of one block differ in the prop
 * under test and not in their content. Padded frames surround the blocks that need space around
 * them, and the long notes also get a scroll view.
 */
import { ScrollView } from 'react-native';

import type { SampleGroup } from '#/catalogue/stories';
import { VoucherButton } from '#/catalogue/unused/vouchers/VoucherButton';
import { VoucherHeader } from '#/catalogue/unused/vouchers/VoucherHeader';
import { VoucherHtmlNotes } from '#/catalogue/unused/vouchers/VoucherHtmlNotes';
import { VoucherListItem } from '#/catalogue/unused/vouchers/VoucherListItem';
import { VoucherSectionTitle } from '#/catalogue/unused/vouchers/VoucherSectionTitle';
import { AddressSection } from '#/features/vouchers/frame/AddressSection';
import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { CheckInCheckOutRow } from '#/features/vouchers/frame/CheckInCheckOutRow';
import {
  CollapsibleHtmlText,
  type CollapsibleHtmlTextProps,
} from '#/features/vouchers/frame/CollapsibleHtmlText';
import { CONSTANT_hotelIcon, CONSTANT_insuranceIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_leisureIllus } from '#/ui/tokens/images';

import { doNothing } from './doNothing';
import { Padded, padded } from './frames';

const note =
  'Please wait in the lobby ten minutes before your pick-up, and call +66 0000 0001 if nobody has come by then.';
/**
 * Repeats the same item five times, which makes the notes long enough to give the collapsible text
 * something to fold.
 */
const notes = `<div><ul>${`<li>${note}</li>`.repeat(5)}</ul></div>`;
/**
 * Spread into both check-in samples, so the one with custom titles changes the two headings and
 * keeps the dates and times.
 */
const stay = {
  checkInDate: 'Fri, 12 Mar',
  checkInTime: '02:00 PM',
  checkOutDate: 'Mon, 15 Mar',
  checkOutTime: '11:00 AM',
};
/**
 * The three list item samples start from this pair and add first the period and then isLast, one
 * prop at a time.
 */
const confirmation = { name: 'Confirmation number', value: 'HB204518937' };
const period = '(12 Mar 2027 to 15 Mar 2027)';
const alertText = 'Shared transfers may arrive up to 30 minutes earlier or later than planned.';
const room = 'Deluxe room with a sea view';

/**
 * The content comes before the spread props, so a sample may replace it, as the short string does,
 * while the others keep the long notes. Passing content as undefined would also replace it. The
 * scroll view keeps the expanded text within reach.
 */
const Notes = (props: CollapsibleHtmlTextProps) => (
  <ScrollView>
    <Padded>
      <CollapsibleHtmlText content={notes} {...props} />
    </Padded>
  </ScrollView>
);

/**
 * Blocks wrapped by padded get their frame for the whole group. The collapsible samples bring
 * their own through Notes, and the header, the HTML notes and the section titles are shown without
 * one. Notes is used directly as the first collapsible sample, since it needs no props.
 */
export const voucherSamples: SampleGroup = {
  CheckInCheckOutRow: padded({
    'Check-in Check-out': () => <CheckInCheckOutRow {...stay} />,
    'Check-in Check-out with custom titles': () => (
      <CheckInCheckOutRow {...stay} checkInTitle="PICK UP" checkOutTitle="DROP" />
    ),
  }),
  CollapsibleHtmlText: {
    'Collapsible Text Section': Notes,
    'Collapsible Text Section with Title': () => <Notes title="Your pick-up" />,
    'Collapsible Text Section short string': () => <Notes content="Breakfast is served from seven." />,
    'Collapsible Text Section custom collapse cta': () => (
      <Notes expandText="Click here to expand content" collapseText="Click here to collapse content" />
    ),
  },
  VoucherListItem: padded({
    'Voucher List Item': () => <VoucherListItem {...confirmation} />,
    'Voucher List Item with info': () => <VoucherListItem {...confirmation} info={period} />,
    'Voucher List Item with info Last': () => <VoucherListItem {...confirmation} info={period} isLast />,
  }),
  VoucherButton: padded({
    'Voucher Button': () => <VoucherButton cta="View Voucher" action={doNothing} />,
    'Voucher Button Last': () => <VoucherButton cta="View Voucher" action={doNothing} isLast />,
  }),
  VoucherHtmlNotes: { 'Voucher HTML notes data': () => <VoucherHtmlNotes data={notes} /> },
  VoucherHeader: {
    'Voucher Header': () => (
      <VoucherHeader
        title="Insurance Voucher"
        icon={CONSTANT_insuranceIcon}
        coverImage={CONSTANT_leisureIllus}
      />
    ),
  },
  AlertBox: padded({
    'Voucher Alert Box': () => <AlertBox alertText={alertText} mode="alert" />,
    'Voucher Alert Box - info mode': () => <AlertBox alertText={alertText} mode="info" />,
  }),
  AddressSection: padded({
    'Voucher Address Section': () => <AddressSection address="14 Harbour Road, Ao Nang, Krabi" />,
  }),
  VoucherSectionTitle: {
    'Voucher Section Title': () => <VoucherSectionTitle titleText={room} sectionIcon={CONSTANT_hotelIcon} />,
    'Voucher Section Title - without icon': () => <VoucherSectionTitle titleText={room} />,
  },
};
