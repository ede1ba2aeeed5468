/*
 * Sums up a trip's checklist in a card: an overall percentage, then a row with a bar for each
 * part. countChecklist does the counting, LinearProgressBar draws the share done, and a tap
 * anywhere on the card opens the checklist screen.
 */
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';

import { countChecklist } from '#/features/shared/bookedTrip/countChecklist';
import { SCREEN_CHECKLIST } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { TripChecklist } from '#/stores/records/Checklist';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { LinearProgressBar } from './LinearProgressBar';

interface ChecklistProgressCardProps {
  data: TripChecklist;
  containerStyle?: StyleProp<ViewStyle>;
}

/** How much is done of what a trip needs. A tap leads to the list. */
export const ChecklistProgressCard = observer(function ChecklistProgressCard({
  data,
  containerStyle,
}: ChecklistProgressCardProps) {
  // The totals feed the summary line, while each bar is worked out from its own part: 3 done of 4
  // gives a width of 75% and the text 3/4. The label serves as the row's key, so two parts must
  // not share one.
  const { parts, ...totals } = countChecklist(data);
  // A checklist without parts draws no card at all, not even the heading.
  if (parts.length === 0) return null;
  return (
    <Touchable
      activeOpacity={0.8}
      marginHorizontal={24}
      paddingVertical={16}
      paddingHorizontal={20}
      borderRadius={8}
      backgroundColor="primary007"
      onPress={() => navigateTo(SCREEN_CHECKLIST)}
      style={containerStyle}
    >
      <Text role="heading" variant="subheading" color="textInverse">
        Vacation Essentials
      </Text>
      <Text lineHeight={20} marginBottom={8} color="textInverse">
        {`${totals.percentageCompleted}% • ${totals.totalCompleted} completed`}
      </Text>
      {parts.map(({ label, done, total }) => (
        <Row key={label} alignItems="center" gap={12}>
          <Text width="35%" color="textInverse">
            {label}
          </Text>
          <LinearProgressBar percentage={`${(done / total) * 100}%`} />
          <Text minWidth={28} textAlign="right" color="textInverse">
            {`${done}/${total}`}
          </Text>
        </Row>
      ))}
      <Text variant="semiBold" alignSelf="flex-end" marginTop={8} color="textInverse">
        View all
      </Text>
    </Touchable>
  );
});
