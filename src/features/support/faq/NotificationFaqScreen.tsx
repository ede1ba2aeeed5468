/*
 * Loads one of two FAQ files and lists its topics. The answers aren't put in the support store: a
 * press hands the next screen a title and a function that finds its answers in the loaded file.
 */
import { HelpDeskView } from '#/features/support/helpDesk/HelpDeskView';
import { fetchFaq } from '#/features/support/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_NOTIFICATION_ANSWER } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { toFaqDetails } from '#/stores/support/toFaqDetails';
import { Header } from '#/ui/common/headers/Header';
import { Screen } from '#/ui/screen/Screen';

export function NotificationFaqScreen({ navigation, route }: ScreenProps<'NotificationFaq'>) {
  const fileName = route.params?.isDomestic ? 'domestic-faq.json' : 'faq.json';
  const faq = useLoad(() => fetchFaq(fileName).then(toFaqDetails), [fileName]);

  // A title that the file doesn't have gives an empty list.
  const getFaqByType = (title: string) => Object.values(faq.data?.[title] ?? {});
  const topics = Object.keys(faq.data ?? {}).map((title) => ({
    title,
    action: () => navigation.navigate(SCREEN_NOTIFICATION_ANSWER, { title, getFaqByType }),
  }));

  // Icons are off because `HelpSectionTile` would look them up in the support store, which these
  // topics don't come from.
  return (
    <Screen header={<Header title="FAQs" />}>
      <HelpDeskView faqSections={{ ...faq, data: topics }} disableIcons onRefresh={() => void faq.reload()} />
    </Screen>
  );
}
