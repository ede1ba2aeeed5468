/*
 * Previews a list of questions in place and mounts the full, searchable list over the screen on
 * demand.
 */
import { useState } from 'react';

import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';

import { AllFaqs } from './AllFaqs';
import { FaqItem, type Faq } from './FaqItem';

/**
 * Also the limit for the button: three questions are all shown without it, while four show three
 * and the button.
 */
const SHOWN_AT_ONCE = 3;

/** The first questions of a list, and a button that opens them all. */
export function FaqSection({ list = [] }: { list?: readonly Faq[] }) {
  const [isOpen, setIsOpen] = useState(false);
  // Has to stay below `useState`, since React needs the same hooks in the same order at each
  // render, even if the list is empty at first and filled later.
  if (list.length === 0) return null;
  return (
    <Column>
      {list.slice(0, SHOWN_AT_ONCE).map((faq, index) => (
        <FaqItem key={index} faq={faq} />
      ))}
      {list.length > SHOWN_AT_ONCE && (
        <Button
          variant="outline"
          text="See all FAQs"
          width={137}
          paddingHorizontal={0}
          onPress={() => setIsOpen(true)}
        />
      )}
      {isOpen && <AllFaqs list={list} onClose={() => setIsOpen(false)} />}
    </Column>
  );
}
