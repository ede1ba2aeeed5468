/*
 * Answers the questions that are often asked about deals, from a fixed text grouped under
 * headings. The deal's ID is part of the address but isn't read, so the same answers go out for
 * every deal.
 */
import type { DealFaq } from '#/features/deals/requests';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';

const faq = {
  'Deal Related': [
    {
      question: 'Why is the price lower than the hotel’s own?',
      answer:
        'We have bought these rooms in advance, for the days in the calendar. When they are gone, so is the deal.',
    },
    {
      question: 'Can I stay longer, or bring somebody along?',
      answer:
        'The price is for the nights and travellers shown. Chat with us, and we will work out your own.',
    },
    {
      question: 'Can I choose another date?',
      answer: 'Yes. Tap Edit beside the dates before you pay, and pick any day that is still free.',
    },
    {
      question: 'When do I get my voucher?',
      answer: 'As soon as the hotel has confirmed. You will find it in the app, under your bookings.',
    },
  ],
  'Payment Related': [{ question: 'Which cards do you take?', answer: 'All common credit and debit cards.' }],
};

/** A deal itself is loaded, copied and costed as any package is. */
export function dealRoutes({ api }: RouteTable) {
  // `satisfies` has the compiler hold the reply against the type that the app reads, so a change
  // to the shape of either one shows up in the build rather than on the screen.
  api.get('faq/deals/:dealId', () => success({ faq } satisfies DealFaq));
}
