/*
 * Holds the questions and answers about booking a hotel as a constant list, built once when the
 * module loads. Some answers are plain text and others are HTML, depending on whether they need
 * the link to the app.
 */
import { buildSettings } from '#/platform/buildSettings';
import type { Faq } from '#/ui/common/faq/FaqItem';

/**
 * The link is markup, so an answer that contains it is written as HTML as a whole, inside a
 * paragraph element. In a plain text answer the tag would not belong.
 */
const appLink = `<a href="${buildSettings.storePage}">Quilmora app</a>`;

/**
 * The answers describe what other screens do, for example the Edit beside the trip details and the
 * offers below the price on the review page. They are fixed text and do not follow a change there,
 * so a renamed button or a moved section needs a new wording here. The same goes for figures such
 * as the 48 hours.
 */
export const stayHotelFaqs: readonly Faq[] = [
  {
    question: 'Is the price of the hotel a live one?',
    answer:
      'Yes. We ask the hotel for its rates and free rooms when you search. A price holds for a limited time; after that we offer you the latest one.',
  },
  {
    question: 'How do I change my dates?',
    answer:
      'Tap Edit beside the trip details on the review page and choose your new dates. The price is updated for them.',
  },
  {
    question: 'How do I change the travellers or add a room?',
    answer:
      'Tap Edit beside the trip details on the review page. After the dates you can add or remove rooms, adults and children.',
  },
  {
    question: 'How do I book, and when do I get my confirmation?',
    answer: `<p>Choose your rooms, tap Proceed to book, name a guest for each room and pay. Your confirmation arrives by e-mail and in the ${appLink}. Exclusive hotels may take up to 48 hours to confirm.</p>`,
  },
  {
    question: 'Can I replace an included activity, or have its value paid out?',
    answer: 'No. Activities that come with a hotel are part of its rate and cannot be replaced or cashed.',
  },
  {
    question: 'Where do I get support for my booking?',
    answer: `<p>Open your booking in the ${appLink} and go to Support. Our team is there before and during your stay.</p>`,
  },
  {
    question: 'Can I reschedule my stay?',
    answer:
      'That depends on the hotel and the rate. Write to us from your booking and we will ask the hotel. Fees and a difference in price may apply.',
  },
  {
    question: 'Why is my coupon code invalid?',
    answer:
      'It may have expired, been used before, or be meant for other destinations or a higher amount. Please check its terms and its spelling.',
  },
  {
    question: 'Where do I apply a coupon?',
    answer: 'On the review page, in the offers below the price, before you proceed to payment.',
  },
  {
    question: 'Can I use one coupon for more than one hotel?',
    answer: 'No. A coupon counts for one booking, and each hotel is a booking of its own.',
  },
  {
    question: 'My booking failed, but the amount was debited. What now?',
    answer:
      'The amount goes back to the account that you paid from. If it does not arrive, contact our support with the reference of the payment.',
  },
];
