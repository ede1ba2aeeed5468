/*
 * Asks for the details of a trip's passengers, room by room, saves them with their documents and
 * goes on to the booking screen. `usePassengerForms` holds and checks what is typed, and `submit`
 * hands it to `useSavePassengers`, whose `onSaved` refreshes the saved contacts and whose `onDone`
 * moves on. The contacts serve twice: the sections are filled from them, and they help to tell
 * whether going back would lose anything. The exported component only sets a key, and the inner
 * one holds all the state.
 */
import { observer } from 'mobx-react-lite';
import { Fragment, useReducer, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import type { PaxRoom } from '#/features/shared/itinerary/getPaxCount';
import { paymentMemory } from '#/features/shared/payment/paymentMemory';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_PASSENGER_DETAILS_ENTERED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_BOOKING_SCREEN } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { useReturn } from '#/foundation/navigation/useReturn';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { DocumentsUploadProgressModal } from './documents/DocumentsUploadProgressModal';
import { PassportDetailGuide } from './documents/PassportDetailGuide';
import type { PassengerRecord } from './PassengerRecord';
import { PassengerSection } from './PassengerSection';
import { getSavedContacts } from './requests';
import { passengerOfContact } from './savedContacts';
import { usePassengerForms } from './usePassengerForms';
import { useSavePassengers } from './useSavePassengers';

type Props = ScreenProps<'PassengerDetails'>;

/** When the route gets other rooms, the forms start empty. An equal list of rooms keeps what was typed. */
export function PassengerDetailsScreen(props: Props) {
  // React mounts the inner component anew when the key changes. The text of the JSON is compared,
  // not the array, so `[{ adultCount: 1 }]` from a second navigation is the same key.
  return <PassengerDetails key={JSON.stringify(props.route.params.hotelRoomConfig)} {...props} />;
}

const PassengerDetails = observer(function PassengerDetails({ navigation, route }: Props) {
  const { itineraryId, tripEndDate, hotelRoomConfig = [] } = route.params;
  const { rooms, passengerOf, change, showsErrors, check, holdsMoreThan } = usePassengerForms(
    hotelRoomConfig,
    tripEndDate,
  );
  // The passengers of the last finished save. The contacts are emptied after a save and may fail
  // to load, so they alone can't tell that a form is already stored.
  const [saved, setSaved] = useState<readonly PassengerRecord[]>([]);
  const contacts = useLoad(getSavedContacts, []);
  // A load that failed gets another try when the user comes back to the screen.
  useReturn(() => contacts.hasFailed && contacts.reload());
  // The reducer ignores its action and gives true, so this can only be switched on. It is kept
  // here and not in the sections, so that one passenger who types by hand switches all of them.
  const [isManual, enterManually] = useReducer(() => true, false);
  const readsPassports = rootStore.userStore.userDisplayDetails.permissions?.includes('useOcr');

  const scroller = useRef<ScrollView>(null);
  // The top of each section by slot key, filled in by `onLayout` and read by `submit`. The
  // sections have to stay direct children of the scroller's content, as they do inside a
  // `Fragment`, because a layout's `y` is measured from the parent. It is a ref, since a new
  // position needs no render.
  const slotTops = useRef<Record<string, number>>({});

  const { save, isSaving, upload, dismissUpload } = useSavePassengers(itineraryId, {
    onSaved() {
      // A contact who is chosen again mustn't bring back what was just corrected.
      contacts.update(() => []);
      // Not awaited, so a slow list of contacts doesn't hold up the rest of the save.
      void contacts.reload();
    },
    // The user may have opened another screen above this one during the upload. The booking screen
    // is opened only once this one is in front again, and not over what they are reading.
    async onDone(passengers) {
      setSaved(passengers.flat());
      recordEvent(EVENT_PASSENGER_DETAILS_ENTERED.name);
      await untilFocused(navigation);
      navigateTo(SCREEN_BOOKING_SCREEN, { itineraryId });
    },
  });

  // Once the trip is paid the question isn't asked. Otherwise the forms are compared with the last
  // save and the contacts, so a section filled from a contact and left alone loses nothing.
  // Contacts that aren't loaded count as none.
  const wouldLose =
    !paymentMemory.paid[itineraryId] &&
    holdsMoreThan([...saved, ...(contacts.data ?? []).map(passengerOfContact)]);
  const goBack = useConfirmedBack(wouldLose, 'journalTitleCreation', navigation);

  // `check` returns the first slot to correct or nothing. A wrong one is scrolled into view and
  // announced, and no request is made. The passengers go out grouped by room, in the order of the
  // slots, and with no rooms at all nothing is sent.
  function submit() {
    const invalid = check();
    if (invalid) {
      scroller.current?.scrollTo({ y: slotTops.current[invalid.key] });
      announceInvalidFields();
    } else if (rooms.length > 0) void save(rooms.map((slots) => slots.map(passengerOf)));
  }

  return (
    <Screen
      avoidKeyboard
      header={<Header titleElement={<Title />} leftAction={goBack} />}
      footer={
        <Row gap={12} padding={16} borderTopWidth={1} borderColor="divider">
          <Button variant="outline" text="Back to itinerary" {...footerButton} onPress={goBack} />
          <Button text="Continue" loading={isSaving} {...footerButton} onPress={submit} />
        </Row>
      }
    >
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled">
        <Row
          justifyContent="space-between"
          alignItems="center"
          gap={8}
          padding={16}
          backgroundColor="yellow001"
        >
          <Text variant="small" flex={1} color="yellow004">
            Kindly, fill in the details as per your passport
          </Text>
          <PassportDetailGuide />
        </Row>
        {rooms.map((slots, roomIndex) => (
          <Fragment key={roomIndex}>
            <RoomHeading number={roomIndex + 1} room={hotelRoomConfig[roomIndex]} />
            {slots.map((slot) => (
              <Box
                key={slot.key}
                onLayout={({ nativeEvent }) => (slotTops.current[slot.key] = nativeEvent.layout.y)}
              >
                <PassengerSection
                  slot={slot}
                  passenger={passengerOf(slot)}
                  showsErrors={showsErrors}
                  savedContacts={contacts.data}
                  itineraryId={itineraryId}
                  tripEndDate={tripEndDate}
                  readsPassports={readsPassports}
                  isManual={isManual}
                  onChange={change}
                  onEnterManually={enterManually}
                />
              </Box>
            ))}
          </Fragment>
        ))}
      </ScrollView>
      {/* The loader covers the forms, because what is typed while they are saved wouldn't be sent. */}
      <FullScreenLoader isVisible={isSaving && !upload} nativeLoader />
      {upload && <DocumentsUploadProgressModal {...upload} onDismiss={dismissUpload} />}
    </Screen>
  );
});

function Title() {
  return (
    <Column alignItems="center">
      <Text variant="captionStrong" letterSpacing={0.6} color="textMuted">
        BOOK YOUR VACATION
      </Text>
      <Text role="heading" variant="heading" color="textPrimary">
        Passenger Details
      </Text>
    </Column>
  );
}

/**
 * `getPaxConfigText` takes a list of rooms, so the one room is wrapped, and a missing room is
 * passed on as undefined. Only the first comma is replaced: "2 Adults, 1 kid" becomes "2 Adults &
 * 1 kid".
 */
function RoomHeading({ number, room }: { number: number; room?: PaxRoom }) {
  return (
    <Row
      alignItems="center"
      gap={8}
      paddingHorizontal={16}
      paddingVertical={12}
      backgroundColor="surfaceMuted"
    >
      <Icon name="RoomTag" width={18} fill="primary003" />
      <Text role="heading" variant="bodyStrong" color="textPrimary">{`Room ${number}`}</Text>
      <Text variant="small" flex={1} textAlign="right" color="textSecondary">
        {`Enter details for ${getPaxConfigText(room && [room])
          .replace(',', ' &')
          .trim()}`}
      </Text>
    </Row>
  );
}

/**
 * With `flex: 1` on both, the two buttons share the width of the footer equally.
 */
const footerButton = { flex: 1, height: 48, paddingHorizontal: 8 } as const;
