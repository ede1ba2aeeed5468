/*
 * Lays out one flight in three parts: the airline, the two airports with the flying time between
 * them, and the baggage. FlightTripCard passes it either a real leg or one merged from a whole
 * trip, and only the merged one comes with a number of stops. Most texts are put together here
 * from fields of the leg, and Airport merely places them.
 */
import { describeDay } from '#/foundation/utils/describeDay';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { withoutSeconds } from '#/foundation/utils/withoutSeconds';
import type { FlightLeg } from '#/stores/records/Flight';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_black2,
  CONSTANT_firstColor,
  CONSTANT_shade1,
  CONSTANT_shade2,
} from '#/ui/tokens/colors';
import { CONSTANT_clockIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_flightLogoPlaceholderIllus, CONSTANT_getAirlineIcon } from '#/ui/tokens/images';

import { baggageRowsOf } from './baggageRowsOf';
import type { FlightItem } from './FlightVoucherScreen';

interface FlightLegRowProps {
  /**
   * Gives what is not read from the leg: the airline code for the logo, the class and the excess
   * baggage. These are therefore the same in every row of a flight.
   */
  flight: FlightItem;
  /**
   * For a whole trip, carrier, departure and baggage fields are those of the first leg, the
   * arrival is that of the last, and the flying time is the trip's.
   */
  leg: FlightLeg;
  /** How many stops lie between the two ends, when the row stands for a whole trip. */
  stops?: number;
  /**
   * Needed only together with stops, since the button that calls it is not drawn without them.
   */
  onPressStops?: () => void;
}

/** A flight from one airport to another. */
export function FlightLegRow({ flight, leg, stops = 0, onPressStops }: FlightLegRowProps) {
  // The button for the stops tests for more than 0 and not for the bare number, because React
  // Native would try to render a 0 outside of a Text and fail. It announces itself as collapsed: a
  // press unfolds the legs and replaces this row, and the way back is the LayoverDivider.
  return (
    <Column gap={12}>
      <Row alignItems="center" gap={8}>
        <SmartImage
          source={{ uri: CONSTANT_getAirlineIcon(flight.airlineCode) }}
          fallbackSource={CONSTANT_flightLogoPlaceholderIllus}
          resizeMode="contain"
          style={{ width: 28, height: 28, borderRadius: 14 }}
        />
        <Column flex={1}>
          <Text variant="body" color={CONSTANT_black1}>
            {leg.carrierName}
          </Text>
          <Text fontSize={13} lineHeight={17} color={CONSTANT_shade1}>
            {joinKnown([leg.carrierCode, leg.flightNumber])}
          </Text>
        </Column>
        <Text color={CONSTANT_shade1}>{toDisplayCase(flight.flightClass ?? '')}</Text>
      </Row>

      <Row gap={8}>
        <Airport
          day={describeDay(leg.departureDayOfWeek, leg.depDateOfMonth, leg.depMonth)}
          codeAndTime={joinKnown([leg.departureAirportCode, withoutSeconds(leg.departureTime)])}
          name={joinKnown([leg.departureAirportName, leg.departureCity], ', ')}
          textAlign="left"
        />
        <Column alignItems="center" gap={4} minWidth={64} paddingTop={2}>
          <FontIcon name={CONSTANT_clockIcon} size={16} color={CONSTANT_shade2} />
          <Text fontSize={13} lineHeight={17} color={CONSTANT_shade1}>
            {leg.flyTime}
          </Text>
          {stops > 0 && (
            <Pressable
              aria-expanded={false}
              paddingVertical={3}
              paddingHorizontal={8}
              borderWidth={1}
              borderRadius={4}
              borderColor={CONSTANT_firstColor}
              onPress={onPressStops}
            >
              <Text variant="semiBold" fontSize={11} lineHeight={14} color={CONSTANT_firstColor}>
                {`${stops} STOP`}
              </Text>
            </Pressable>
          )}
        </Column>
        <Airport
          day={describeDay(leg.arrivalDayOfWeek, leg.arrDateOfMonth, leg.arrMonth)}
          codeAndTime={joinKnown([leg.arrivalAirportCode, withoutSeconds(leg.arrivalTime)])}
          name={joinKnown([leg.arrivalAirportName, leg.arrivalCity], ', ')}
          textAlign="right"
        />
      </Row>

      <NameValueRows
        isWrapping
        containerStyle={{ marginTop: 0 }}
        leftFontStyle={smallText}
        rightFontStyle={smallText}
        sections={baggageRowsOf(leg, flight.excessBaggageInfo)}
      />
    </Column>
  );
}

interface AirportProps {
  day: string;
  /**
   * The airport's code followed by the time without its seconds, joined into one string so that
   * both share a line and a style.
   */
  codeAndTime: string;
  name: string;
  /**
   * Departure is set to the left and arrival to the right, so the texts keep to the outer edges of
   * the row.
   */
  textAlign: 'left' | 'right';
}

/**
 * Both ends take an equal share of the width, which keeps the flying time in the middle even when
 * one name is much longer than the other. Long names wrap, as no number of lines is set.
 */
function Airport({ day, codeAndTime, name, textAlign }: AirportProps) {
  return (
    <Column flex={1} gap={2}>
      <Text fontSize={13} lineHeight={17} textAlign={textAlign} color={CONSTANT_firstColor}>
        {day}
      </Text>
      <Text variant="semiBold" fontSize={18} lineHeight={24} textAlign={textAlign} color={CONSTANT_black2}>
        {codeAndTime}
      </Text>
      <Text variant="caption" textAlign={textAlign} color={CONSTANT_shade1}>
        {name}
      </Text>
    </Column>
  );
}

/**
 * Stands outside the component, so each render passes the same object for both columns. It may
 * follow the functions that use it, because they read it only when they render, after the module
 * has been evaluated.
 */
const smallText = { fontSize: 14, lineHeight: 18 };
