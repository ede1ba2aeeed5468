/*
 * Shows what a traveller should know before booking, as one card per titled group of messages, and
 * leads on to the passenger details. The alerts arrive ready in the route params, are flattened
 * into cards on each render and aren't changed here. The footer offers the two ways out: back to
 * the itinerary, or on with the booking.
 */
import { ScrollView } from 'react-native';

import { toBulletList } from '#/features/shared/itinerary/lineItems/toBulletList';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { SCREEN_PASSENGER_DETAILS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { GuestRoom } from '#/stores/records/Hotel';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { Header } from '#/ui/common/headers/Header';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';
import { Column } from '#/ui/primitives/Column';
import type { IconName } from '#/ui/primitives/iconNames';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import type { BeforeYouBookInfo } from './getBeforeYouBookInfo';

export interface BeforeYouBookInfoParams {
  /**
   * Messages by group and then by title. Without it the screen still opens, with its introduction
   * and no cards.
   */
  alerts?: BeforeYouBookInfo;
  /**
   * This, `tripEndDate` and `hotelRoomConfig` aren't shown here. They are only handed on to the
   * passenger details.
   */
  itineraryId: string;
  tripEndDate: string;
  hotelRoomConfig: readonly GuestRoom[];
  /** The name of the analytics event that is recorded when the traveller continues. */
  eventName?: string;
}

/**
 * Keyed by the groups of the alerts. `Partial` makes a lookup possibly undefined, so the type
 * checker insists on the fallback: a group that isn't listed gets the "Fyi" icon.
 */
const GROUP_ICONS: Partial<Record<string, IconName>> = {
  ITINERARY: 'Map',
  FLIGHT: 'Plane',
  ACTIVITY: 'Activity',
  TRAIN: 'BulletTrain',
  HOTEL: 'Hotel',
  RENTAL_CAR: 'Car',
};

export function BeforeYouBookInfoScreen({ navigation, route }: ScreenProps<'BeforeYouBookInfo'>) {
  const { alerts = {}, itineraryId, tripEndDate, hotelRoomConfig, eventName } = route.params;
  // Flattens the two levels into one list and drops titles without messages. With { HOTEL: { Visa:
  // ['a', 'b'], Meals: [] } } only the Visa card remains, and its two messages become a bullet
  // list, whereas a single message would be shown as plain text. The same title may occur in two
  // groups, which is why a card's key holds both.
  const cards = Object.entries(alerts)
    .flatMap(([group, byTitle]) =>
      Object.entries(byTitle).map(([title, messages]) => ({ group, title, messages })),
    )
    .filter(({ messages }) => messages.length > 0);

  // Runs on Continue only, so going back to the itinerary records no event.
  function proceed() {
    navigation.navigate(SCREEN_PASSENGER_DETAILS, { itineraryId, tripEndDate, hotelRoomConfig });
    // Without an event name the traveller continues just the same, and nothing is recorded.
    if (eventName) recordEvent(eventName);
  }

  return (
    <Screen
      backgroundColor="screenBgColor"
      header={
        <Header
          backIconProps={{ width: 16, iconWrapperProps: backCircle }}
          titleElement={
            <Column alignSelf="stretch" paddingLeft={12}>
              <Text variant="caption" color="textMuted">
                Before You Book
              </Text>
              <Text role="heading" variant="heading" color="textPrimary">
                Things to know
              </Text>
            </Column>
          }
        />
      }
      footer={
        <TwoButtonBar
          secondary={{ text: 'Back to itinerary', onPress: () => navigation.goBack() }}
          primary={{ text: 'Continue', onPress: proceed }}
        />
      }
    >
      <ScrollView>
        <Column gap={16} padding={20} paddingBottom={100}>
          <Column gap={4} marginVertical={4}>
            <Text variant="title" color="textPrimary">
              But before you book…
            </Text>
            <Text variant="body" color="textSecondary">
              Here are some things to do right after your vacation booking.
            </Text>
          </Column>
          {cards.map(({ group, title, messages }) => (
            <ItineraryAddons
              key={`${group} ${title}`}
              Icon={GROUP_ICONS[group] ?? 'Fyi'}
              title={title}
              content={messages.length > 1 ? toBulletList(messages) : messages[0]}
              backgroundColor="surface"
            />
          ))}
        </Column>
      </ScrollView>
    </Screen>
  );
}

/**
 * `as const` keeps these values as literal types, which a plain object would widen to strings.
 */
const backCircle = { alignItems: 'center', borderRadius: 16, backgroundColor: 'neutral009' } as const;
