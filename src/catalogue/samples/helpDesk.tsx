/*
 * Collects the samples of the help desk: category tiles, questions and answers, the message input
 * and ticket rows. Fixed texts at module level are spread into several samples, so variants of a
 * component differ just in the prop being shown. The message input alone needs state, held by a
 * component that serves both of its forms. Actions that a sample has no use for get a shared
 * function, doNothing.
 */
import { useState } from 'react';

import type { SampleGroup } from '#/catalogue/stories';
import { FaqAccordionList } from '#/features/support/faq/FaqAccordionList';
import { FaqAccordionTile } from '#/features/support/faq/FaqAccordionTile';
import { HelpSectionGroup } from '#/features/support/helpDesk/HelpSectionGroup';
import { HelpSectionTile } from '#/features/support/helpDesk/HelpSectionTile';
import { HelpTopInfoBar } from '#/features/support/helpDesk/HelpTopInfoBar';
import { BadgeSectionTitle } from '#/features/support/tickets/BadgeSectionTitle';
import { TicketMessageBlob } from '#/features/support/tickets/TicketMessageBlob';
import { TicketSummaryRow } from '#/features/support/tickets/TicketSummaryRow';
import { MessageInput } from '#/ui/common/forms/MessageInput';
import { CONSTANT_firstColor, CONSTANT_secondColor } from '#/ui/tokens/colors';

import { doNothing } from './doNothing';
import { padded } from './frames';

/**
 * Adds the same action to every title, so the group can be drawn without any navigation behind it.
 */
const categories = ['Payment Related', 'Visa Related', 'Itinerary Related', 'Vouchers'].map((title) => ({
  title,
  action: doNothing,
}));

/**
 * The content is HTML with a paragraph and a link, not plain text, so the answer also shows how
 * markup is drawn.
 */
const faq = {
  title: 'When do I get my vouchers?',
  content:
    '<p>Within three days of your last payment. If they are late, write to <a href="mailto:help@quilmora.example">help@quilmora.example</a>.</p>',
};
/**
 * Five references to one object, so the entries have equal titles and contents and nothing but
 * their position tells them apart.
 */
const faqSections = Array.from({ length: 5 }, () => faq);

/**
 * Label and value are the same string. 'Others' is compared by its exact text in the message input
 * sample, so renaming it here means renaming it there too.
 */
const options = ['Payment Related', 'Booking Related', 'Voucher Related', 'Sales Related', 'Others'].map(
  (label) => ({ label, value: label }),
);

/**
 * Spread into both message blobs, so the user's and the admin's differ just in `isAdmin`.
 */
const message = {
  message: 'I paid the second instalment, but it still shows as due.',
  time: '10:42 AM, Mar 5',
};
/**
 * Takes over the message and the time and adds a subject; the row variants add their own flag or
 * count to it.
 */
const ticket = { ...message, subject: 'Payment related' };

/**
 * Without `selectionInputMode` the input is a plain text field throughout. With it, the input
 * begins in selection mode and stays there for a choice such as 'Booking Related'; choosing
 * 'Others' makes the condition false, so the user can type a message of their own.
 */
function HelpDeskMessageInputSample({ selectionInputMode = false }) {
  const [text, setText] = useState('');
  // Not among the options, so it reads as a prompt until one is chosen, and it differs from
  // 'Others', which keeps selection mode on at the start.
  const [option, setOption] = useState('Select an option...');
  return (
    <MessageInput
      label={selectionInputMode ? 'Select Category' : 'Message Us'}
      textPlaceholder="Type here..."
      text={text}
      isSelectionMode={selectionInputMode && option !== 'Others'}
      options={options}
      selectedOption={option}
      onChangeText={setText}
      onOptionsChange={setOption}
    />
  );
}

/**
 * Just the two message input records are wrapped in padded(); the others are drawn edge to edge.
 * MessageInput and MessageInputWithOptions use the same sample component and differ in one prop.
 */
export const helpDeskSamples: SampleGroup = {
  HelpSectionTile: {
    'Help Section Tile': () => <HelpSectionTile title="Payment Related" action={doNothing} />,
  },
  HelpSectionGroup: {
    'Help Section Group': () => <HelpSectionGroup categoryTitle="Categories" categories={categories} />,
    'Help Section Group without title': () => <HelpSectionGroup categories={categories} />,
  },
  FaqAccordionTile: { 'Faq Accordion Tile': () => <FaqAccordionTile {...faq} /> },
  FaqAccordionList: {
    'Faq Accordion List': () => <FaqAccordionList faqSections={faqSections} />,
    'Faq Accordion List with action cta': () => (
      <FaqAccordionList faqSections={faqSections} supportCta="VIEW STATUS" />
    ),
  },
  MessageInput: padded({ 'Message Input': HelpDeskMessageInputSample }),
  MessageInputWithOptions: padded({
    'Message Input': () => <HelpDeskMessageInputSample selectionInputMode />,
  }),
  HelpTopInfoBar: {
    'Top Info Bar': () => (
      <HelpTopInfoBar
        text="Live chat opens three days before your trip. Until then you can send us a message."
        ctaText="Message Us"
        ctaAction={doNothing}
      />
    ),
  },
  TicketMessageBlob: {
    'User Message Blob': () => <TicketMessageBlob {...message} name="Meera" isAdmin={false} />,
    'Admin Message Blob': () => <TicketMessageBlob {...message} name="Meera" isAdmin />,
  },
  BadgeSectionTitle: {
    'Section Title': () => (
      <BadgeSectionTitle
        title="Frequently asked questions"
        info="resolved"
        infoColor={CONSTANT_firstColor}
        infoBackgroundColor={CONSTANT_secondColor}
      />
    ),
  },
  TicketSummaryRow: {
    'Ticket Message Summary': () => <TicketSummaryRow {...ticket} />,
    'Ticket Message Summary - closed ticket': () => <TicketSummaryRow {...ticket} isClosed />,
    'Ticket Message Summary - unread messages': () => <TicketSummaryRow {...ticket} unReadCount={2} />,
  },
};
