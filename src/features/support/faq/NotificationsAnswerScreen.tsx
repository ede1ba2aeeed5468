/*
 * Lists the answers that the function in the route's params finds for the title, without a load of
 * its own.
 */
import { CONSTANT_defaultSupportType } from '#/foundation/constants/appConstants';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Header } from '#/ui/common/headers/Header';
import { Screen } from '#/ui/screen/Screen';

import { FaqAccordionList, toFaqSection } from './FaqAccordionList';

/** The answers of one topic of the FAQs. */
export function NotificationsAnswerScreen({ route }: ScreenProps<'NotificationsAnswer'>) {
  const { title = CONSTANT_defaultSupportType, getFaqByType } = route.params ?? {};
  // Without `getFaqByType` the `?.` skips the `map` too, and the list falls back to no sections.
  return (
    <Screen header={<Header title={title} />} backgroundColor="surfaceMuted">
      <FaqAccordionList faqSections={getFaqByType?.(title).map(toFaqSection)} />
    </Screen>
  );
}
