/*
 * Lays out the help desk from top to bottom: an info bar, the tickets of a trip, the topics and a
 * way to get in touch. The caller loads the topics and passes them with the state of their load,
 * while the section of tickets loads its own. The other parts show only when their props ask for
 * them.
 */
import { CONSTANT_sosNumber } from '#/foundation/constants/appConstants';
import { openDialer } from '#/foundation/utils/openDialer';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Loaded, type LoadedProps } from '#/ui/screen/Loaded';

import { HelpSectionGroup } from './HelpSectionGroup';
import type { HelpTopic } from './HelpSectionTile';
import { HelpTopInfoBar, type HelpTopInfoBarProps } from './HelpTopInfoBar';
import { SendMessageLink } from './SendMessageLink';
import { SupportTicketsSection } from './SupportTicketsSection';

interface HelpDeskViewProps {
  /**
   * The whole load state, not the bare topics. `NotificationFaqScreen`, for one, spreads the
   * result of its `useLoad` and puts its topics in as the data.
   */
  faqSections: LoadedProps<readonly HelpTopic[]>['load'];
  topBar?: HelpTopInfoBarProps;
  /** Also lists the back office's tickets of this trip. */
  selectedItineraryId?: string;
  /**
   * For topics that the support store doesn't know, as the icons are looked up there.
   */
  disableIcons?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Stands below the topics, with a link that starts a ticket. */
  chatActivationMessage?: string;
  /** Shows the SOS number in place of `chatActivationMessage`. */
  enableCall?: boolean;
}

export function HelpDeskView({
  faqSections,
  topBar,
  selectedItineraryId,
  disableIcons,
  refreshing,
  onRefresh,
  chatActivationMessage,
  enableCall = false,
}: HelpDeskViewProps) {
  // With both `enableCall` and a message, only the phone number stands below the topics; with
  // neither, nothing does. An empty `selectedItineraryId` counts as no trip, so the section of
  // tickets isn't mounted and doesn't load.
  return (
    <RefreshScrollView refreshing={refreshing} onRefresh={onRefresh} contentContainerStyle={{ flexGrow: 1 }}>
      {topBar && <HelpTopInfoBar {...topBar} />}
      {selectedItineraryId ? <SupportTicketsSection itineraryId={selectedItineraryId} /> : null}
      <Loaded load={faqSections}>
        {(topics) => (
          <HelpSectionGroup categoryTitle="Categories" categories={topics} disableIcons={disableIcons} />
        )}
      </Loaded>
      {enableCall && (
        <Text margin={16} textAlign="center" color="textSecondary">
          Call us at{' '}
          <TextLink color="brand" onPress={() => void openDialer(CONSTANT_sosNumber)}>
            {CONSTANT_sosNumber}
          </TextLink>{' '}
          for any of the queries
        </Text>
      )}
      {chatActivationMessage && !enableCall ? (
        <Column alignItems="center" gap={12} margin={16}>
          <Text textAlign="center" color="textSecondary">
            {chatActivationMessage}
          </Text>
          <SendMessageLink itineraryId={selectedItineraryId} />
        </Column>
      ) : null}
    </RefreshScrollView>
  );
}
