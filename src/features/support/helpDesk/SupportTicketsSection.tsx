/*
 * Lists the back office's tickets for one trip, and a press on a row opens the chat of its ticket.
 * Two loads run side by side: the sub-types, which give a row its name and icon, and the tickets,
 * which are kept in `held` with the id of their trip. The list is drawn from `held` alone, so a
 * reload that fails or comes back empty leaves it as it is.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import {
  CLOSED,
  fetchSubTypes,
  fetchTickets,
  type PelmarTicket,
} from '#/features/support/backOffice/requests';
import { InfoPill } from '#/features/support/tickets/InfoPill';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_PELMAR_CHAT } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { decodeText } from '#/foundation/utils/decodeText';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { theme } from '#/ui/tokens/colors';

import { CategoryIcon } from './CategoryIcon';
import { HelpCard } from './HelpCard';
import { SendMessageLink } from './SendMessageLink';

/** The category whose icon a ticket gets, by the description of the ticket's sub-type. */
const categoryIds: Readonly<Record<string, number>> = {
  Visa: 100,
  Payment: 101,
  Voucher: 102,
  'Itinerary modification': 103,
  App: 104,
};
/**
 * Also stands in while the sub-type of a ticket isn't known.
 */
const OTHERS = 105;

/** The tickets that the back office holds for a trip; nothing while there are none. */
export const SupportTicketsSection = observer(function SupportTicketsSection({
  itineraryId,
}: {
  itineraryId: string;
}) {
  // A failure of this load isn't shown: the rows then do without a name and get the icon for the
  // others.
  const subTypes = useLoad(fetchSubTypes, [itineraryId], { keepPreviousData: true });
  // Tickets are closed, never deleted: an empty reply doesn't take those of the same trip away.
  const [held, setHeld] = useState<{ itineraryId: string; tickets: PelmarTicket[] }>();
  // Read here to be a dependency of the load below: when it changes in the store, the tickets are
  // fetched again.
  const { backOfficeChanges } = rootStore.supportStore;
  const { hasFailed, reload } = useLoad(() => fetchTickets(itineraryId), [itineraryId, backOfficeChanges], {
    onSuccess: (tickets) => tickets.length > 0 && setHeld({ itineraryId, tickets }),
  });
  // Fetches the tickets again when the focus returns, for instance from a chat that was opened
  // here.
  useRefocus(reload);

  // `held` can still be that of the trip shown before. If it holds trip A while `itineraryId` is
  // B, none of A's tickets show: B has an error with a retry if its load failed, and nothing
  // otherwise, until its own tickets arrive.
  if (held?.itineraryId !== itineraryId) {
    return (
      hasFailed && (
        <LoadFailed flexGrow={0} message="We couldn’t load your support tickets." onRetry={reload} />
      )
    );
  }

  // From here on a failed reload goes unmentioned, as there are tickets to show.
  return (
    <HelpCard title="Support tickets" link={<SendMessageLink itineraryId={itineraryId} />}>
      <Each of={held.tickets}>
        {(ticket) => (
          <TicketRow
            ticket={ticket}
            subType={subTypes.data?.find(({ id }) => id === ticket.sub_type_id)?.description}
            onPress={() => navigateTo(SCREEN_PELMAR_CHAT, { ticket_id: ticket.id, itineraryId })}
          />
        )}
      </Each>
    </HelpCard>
  );
});

interface TicketRowProps {
  ticket: PelmarTicket;
  /**
   * Undefined until the sub-types have loaded, or when none of them has the ticket's
   * `sub_type_id`.
   */
  subType?: string;
  onPress: () => void;
}

/**
 * The sub-type is both the start of the text and the key to the icon. `Visa` gives category 100
 * and so the glyph `visa-related`; a name that isn't in `categoryIds` gives 105 and `others`.
 */
function TicketRow({ ticket, subType = '', onPress }: TicketRowProps) {
  // Closed comes first: such a ticket shows the tick and never the "New" pill, even with a new
  // message.
  const isClosed = ticket.status_id === CLOSED;
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={16}
      minHeight={64}
      paddingHorizontal={16}
      backgroundColor="surface"
      onPress={onPress}
    >
      <CategoryIcon categoryId={categoryIds[subType] ?? OTHERS} />
      <Column flex={1} gap={2}>
        <Text
          variant="body"
          numberOfLines={1}
          color="textPrimary"
        >{`${subType}: ${decodeText(ticket.title)}`}</Text>
        <Text variant="caption" color="textMuted">{`Ticket no: ${ticket.id}`}</Text>
      </Column>
      {isClosed && (
        <Column alignItems="center" gap={2}>
          <FontIcon name="tick-mark" size={16} color={theme.colors.brand} />
          <Text variant="captionStrong" color="brand">
            CLOSED
          </Text>
        </Column>
      )}
      {!isClosed && ticket.customer_have_new_message ? (
        <InfoPill info="New" infoColor="brand" infoBackgroundColor="brandTint" />
      ) : null}
    </Touchable>
  );
}
