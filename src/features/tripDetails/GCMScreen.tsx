/*
 * Collects the origin or nationality, the departure day, the trip type and the rooms, and hands
 * them to the caller's onSubmit as one costing request. The values live in useTripDetailsForm.
 * City, nationality and rooms are picked on other screens, which write back through the updater
 * passed to them as onSelect, while the day and the trip type are picked in modals on this page.
 * The device locale decides whether a departure city or a nationality is asked for. Submitting
 * checks the fields first, and a complete form goes to handOver, which leaves the screen.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import {
  SCREEN_GCM_CITY_PICKER,
  SCREEN_GCM_NATIONALITY_PICKER,
  SCREEN_GCM_ROOM_CONFIG,
} from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { rootStore } from '#/stores/rootStore';
import { SelectField } from '#/ui/common/forms/SelectField';
import { OptionPickerModal } from '#/ui/common/modals/OptionPickerModal';
import { formatDay } from '#/ui/primitives/calendar/calendarDays';
import { MonthCalendar } from '#/ui/primitives/calendar/MonthCalendar';
import { ModalDialog } from '#/ui/primitives/ModalDialog';
import { datePicker } from '#/ui/theme/datePicker';
import { CONSTANT_GCMDateFormat } from '#/ui/tokens/dateFormats';

import { FormBody } from './FormBody';
import { GCMBannerScreen } from './GCMBannerScreen';
import { describeGuestRooms } from './rooms/guestRooms';
import { travellingAsOptions } from './travellingAsOptions';
import { useHandOver } from './useHandOver';
import { getTomorrow, useTripDetailsForm } from './useTripDetailsForm';

/** Asks on one page for all that a costing needs. */
export const GCMScreen = observer(function GCMScreen({ navigation, route }: ScreenProps<'GCM'>) {
  const { title, bannerImage, costingConfig, onSubmit } = route.params ?? {};
  const [form, actions] = useTripDetailsForm(costingConfig);
  const handOver = useHandOver(onSubmit);
  // One state serves both modals, so they can't be open together; undefined means that neither is.
  const [openPicker, setOpenPicker] = useState<'date' | 'tripType'>();
  // Hides the error marks until the first submit. It isn't set back, so from then on each mark
  // follows its field and goes as soon as the field is filled.
  const [isSubmitted, setIsSubmitted] = useState(false);

  const { departingFrom, departingOn, travellingAs, roomDetails, nationality } = form;
  const isInIndia = rootStore.deviceLocaleStore.deviceLocale === 'in';
  const airport = departingFrom?.airportCode;
  // In India the one airport fills both ends: a city with the code "DEL" gives arrivalAirport
  // "DEL" and departureAirport "DEL". Elsewhere the text "$$$" goes in as the departure airport,
  // beside the nationality. The result is falsy while the field is empty or the city has no
  // airport code, and both submit and the error marks read that as not filled in.
  const origin = isInIndia
    ? airport && { arrivalAirport: airport, departureAirport: airport }
    : nationality && { departureAirport: '$$$', nationality: nationality.value };
  const banner = { title, bannerImage };
  const closePicker = () => setOpenPicker(undefined);

  function submit() {
    // Comes before the check, so that an incomplete form shows its marks when submit returns
    // early.
    setIsSubmitted(true);
    // The departure day needs no check, because the form starts with one.
    if (!origin || !travellingAs || roomDetails.length === 0) return announceInvalidFields();
    handOver({
      ...origin,
      departureDate: toCostingDate(departingOn),
      hotelGuestRoomConfigurations: roomDetails,
      tripType: travellingAs.value,
    });
  }

  // The room field is left out while the trip type fixes the rooms. It shows all the same when the
  // list is empty, as after a costing that had a couple but no rooms; otherwise submit would fail
  // with no field to mend.
  return (
    <GCMBannerScreen {...banner}>
      <FormBody heading="Enter trip details" buttonText="View updated cost" onSubmit={submit}>
        {isInIndia ? (
          <SelectField
            label="DEPARTING FROM"
            placeholder="Departing from"
            value={departingFrom?.cityName}
            hasError={isSubmitted && !origin}
            onPressAction={() =>
              navigation.navigate(SCREEN_GCM_CITY_PICKER, {
                ...banner,
                onSelect: actions.updateDepartingFrom,
              })
            }
          />
        ) : (
          <SelectField
            label="NATIONALITY"
            placeholder="Nationality"
            value={nationality?.name}
            hasError={isSubmitted && !origin}
            onPressAction={() =>
              navigation.navigate(SCREEN_GCM_NATIONALITY_PICKER, {
                ...banner,
                onSelect: actions.updateNationality,
              })
            }
          />
        )}
        <SelectField
          label="DEPARTING ON"
          value={formatDay(departingOn, CONSTANT_GCMDateFormat)}
          onPressAction={() => setOpenPicker('date')}
        />
        <SelectField
          label="TRIP TYPE"
          placeholder="Trip type"
          value={travellingAs?.text}
          hasError={isSubmitted && !travellingAs}
          onPressAction={() => setOpenPicker('tripType')}
        />
        {(!travellingAs?.fixedRooms || roomDetails.length === 0) && (
          <SelectField
            label="ROOM DETAILS"
            placeholder="Room details"
            value={describeGuestRooms(roomDetails)}
            hasError={isSubmitted && roomDetails.length === 0}
            onPressAction={() =>
              navigation.navigate(SCREEN_GCM_ROOM_CONFIG, {
                ...banner,
                roomConfig: roomDetails,
                onSelect: actions.updateRoomDetails,
              })
            }
          />
        )}
      </FormBody>
      <ModalDialog visible={openPicker === 'date'} aria-label="Departing on" onClose={closePicker}>
        <MonthCalendar
          {...datePicker.default.mobileProps}
          value={departingOn}
          min={getTomorrow()}
          onChange={(day) => {
            actions.updateDepartingOn(day);
            closePicker();
          }}
        />
      </ModalDialog>
      <OptionPickerModal
        title="Travelling as"
        options={travellingAsOptions}
        isVisible={openPicker === 'tripType'}
        closeModal={closePicker}
        onSelectOption={actions.updateTravellingAs}
      />
    </GCMBannerScreen>
  );
});
