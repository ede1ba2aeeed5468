/*
 * Samples for the FAQ list at several lengths and for a single FAQ card with and without feedback
 * buttons wired up. They all draw on one list of questions.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { FaqCard } from '#/ui/common/faq/FaqCard';
import { FaqSection } from '#/ui/common/faq/FaqSection';

/**
 * Order and length matter: the cards pick entries 0 and 3 by index, and one section takes the
 * first three. Answers mix plain text with HTML.
 */
const faqs = [
  { question: 'Do I need a visa?', answer: 'Indian passports get one on arrival.' },
  {
    question: 'Can I change the dates of my flights after I have booked, and what does it cost me?',
    answer: '<p>Yes, against a fee. <a href="https://www.quilmora.example/">The rules</a></p>',
  },
  { question: 'Is breakfast included?', answer: '<ul><li>In hotels</li><li>In most resorts</li></ul>' },
  { question: 'When do I get my vouchers?', answer: 'Seven days before you leave.' },
];

function RatedFaq() {
  // Undefined means no vote yet. The strict comparisons below keep both buttons inactive until
  // then; a plain negation would light up the right one at once.
  const [isHelpful, setIsHelpful] = useState<boolean>();
  return (
    <FaqCard
      margin={16}
      {...faqs[0]}
      leftButtonActive={isHelpful === true}
      rightButtonActive={isHelpful === false}
      buttonActiveColor="neutral008"
      onLeftButtonClick={() => setIsHelpful(true)}
      onRightButtonClick={() => setIsHelpful(false)}
    />
  );
}

export const faqSectionSamples: Samples = {
  'More than three': () => <FaqSection list={faqs} />,
  // Takes entries 0 to 2, one fewer than the full list above.
  Three: () => <FaqSection list={faqs.slice(0, 3)} />,
  // Leaves the list prop out altogether, which is different from passing an empty array.
  None: () => <FaqSection />,
};

export const faqCardSamples: Samples = {
  'Asks whether it helped': RatedFaq,
  'Only shows': () => <FaqCard margin={16} {...faqs[3]} />,
};
