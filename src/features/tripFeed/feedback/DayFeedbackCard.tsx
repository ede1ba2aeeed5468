/*
 * Asks how a day of the trip was, with a thumb up and a thumb down. The day's date is cut out of
 * its identifier and its city is looked up among its bookings. Either thumb leads to the daily
 * feedback screen, which receives the answer together with the whole list of days.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { DailyFeedbackParams } from '#/features/shared/bookedTrip/DailyFeedbackParams';
import { SCREEN_ONTRIP_DAILY_FEEDBACK } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { readRecords } from '#/foundation/utils/readRecords';
import type { DayFeedbackRecord } from '#/stores/records/DayFeedback';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white, CONSTANT_whiteAlpha } from '#/ui/tokens/colors';
import { imageConstants } from '#/ui/tokens/imageConstants';

interface DayFeedbackCardProps {
  data: readonly DayFeedbackRecord[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** Asks about the first day of the list. */
export function DayFeedbackCard({ data, containerStyle }: DayFeedbackCardProps) {
  const [day] = data;
  // An empty list has no first day, so there is nothing to ask.
  if (!day) return null;
  const { identifier, itineraryId } = day;
  // Takes the third to fifth pieces of the identifier: a_b_c_d_e_f gives "c d e". With fewer than
  // three pieces the result is an empty string, which the heading filters out along with its
  // bullet.
  const date = identifier.split('_').slice(2, 5).join(' ');
  const cityName = cityOf(day);

  // Nothing is sent from here; the answer travels as route params. The two flags are always
  // opposites.
  function answer(isUserLiked: boolean) {
    const footerDetails = { identifier, itineraryId, cityName };
    const params: DailyFeedbackParams = {
      isUserLiked,
      isUserDisliked: !isUserLiked,
      data,
      date,
      footerDetails,
    };
    navigateTo(SCREEN_ONTRIP_DAILY_FEEDBACK, params);
  }

  return (
    <Column
      alignItems="center"
      justifyContent="center"
      gap={8}
      height={200}
      marginHorizontal={24}
      paddingHorizontal={20}
      borderRadius={10}
      backgroundColor="primary007"
      style={containerStyle}
    >
      <Text textAlign="center" color="textInverse">
        {[date, cityName].filter(Boolean).join(' • ')}
      </Text>
      <Text role="heading" variant="title" color="textInverse">
        How was your day?
      </Text>
      <Text color={CONSTANT_whiteAlpha(0.8)}>Tap to give your rating</Text>
      <Row gap={20} marginTop={8}>
        <Thumb label="Good" image={imageConstants.thumbsUpOutline} action={() => answer(true)} />
        <Thumb label="Bad" image={imageConstants.thumbsDownOutline} action={() => answer(false)} />
      </Row>
    </Column>
  );
}

/**
 * The label is needed for screen readers, since the button shows just an image.
 */
function Thumb({ label, image, action }: { label: string; image: number; action: () => void }) {
  return (
    <Touchable
      aria-label={label}
      alignItems="center"
      justifyContent="center"
      width={56}
      height={40}
      borderRadius={20}
      backgroundColor={CONSTANT_whiteAlpha(0.15)}
      onPress={action}
    >
      <SmartImage source={image} resizeMode="contain" tintColor={CONSTANT_white} style={styles.thumb} />
    </Touchable>
  );
}

/** The city of the day, taken from the first kind of booking that names one. */
function cityOf({ items }: DayFeedbackRecord): string | undefined {
  // Looks at the options of the day's first item alone; a day without items falls through to
  // undefined.
  const options = readRecords(readRecords(items)[0]?.options, 'identifier');
  // The order of kinds decides, not the order of bookings: with a hotel in Rome listed before an
  // activity in Pisa, the result is Pisa.
  for (const kind of ['ACTIVITY', 'FLIGHT', 'HOTEL', 'TRANSFER']) {
    // An option without a city is passed over, so a later one of the same kind can still supply
    // it.
    const found = options.find(({ identifier, cityName }) => identifier.includes(kind) && cityName);
    if (found?.cityName) return found.cityName;
  }
  return undefined;
}

const styles = StyleSheet.create({ thumb: { width: 30, height: 30 } });
