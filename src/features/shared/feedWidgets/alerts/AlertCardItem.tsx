/*
 * Draws one notice of the stack, with an icon, a shortened text and an optional call to action.
 * The notice's `type` picks the look, which the stack also reads through `colorOfAlert` for the
 * edges of the cards below.
 */
import { useWindowSize } from '#/platform/display/window';
import type { AlertCardData } from '#/stores/records/TripFeedWidget';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_fourthColor,
  CONSTANT_secondColor,
  CONSTANT_seventhColor,
  CONSTANT_white,
} from '#/ui/tokens/colors';
import { CONSTANT_infoIcon, CONSTANT_warningIcon } from '#/ui/tokens/glyphNames';

import { MiddleCutText } from './MiddleCutText';

type Alert = AlertCardData['elements'][number];

const looks = {
  info: { icon: CONSTANT_infoIcon, color: CONSTANT_seventhColor, ctaColor: CONSTANT_secondColor },
  alert: { icon: CONSTANT_warningIcon, color: CONSTANT_fourthColor, ctaColor: CONSTANT_white },
} as const;

/**
 * Any type but "alert", even a missing one, gets the info look.
 */
const lookOf = ({ type }: Alert) => (type === 'alert' ? looks.alert : looks.info);

export const colorOfAlert = (alert: Alert) => lookOf(alert).color;

export function AlertCardItem({ action, ...alert }: Alert & { action: () => void }) {
  const { title, message, cta } = alert;
  const { icon, color, ctaColor } = lookOf(alert);
  const { width } = useWindowSize();
  // The `key` holds all that the cut depends on, since `MiddleCutText` keeps the cut it found in
  // its state and would apply it to another text or width. Three lines of 18, the gap of 6 and a
  // `cta` line of 18 make 78, which fits the card height of 104 set by `AlertCard`.
  return (
    <Touchable
      activeOpacity={0.8}
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap={16}
      paddingHorizontal={16}
      borderRadius={5}
      backgroundColor={color}
      onPress={action}
    >
      <FontIcon name={icon} size={32} color={CONSTANT_white} />
      <Column flex={1} gap={6}>
        <MiddleCutText
          key={`${width} ${title} ${message}`}
          lead={title ? <Text variant="semiBold" color="textInverse">{`${title} `}</Text> : null}
          text={message ?? ''}
          fontSize={15}
          lineHeight={18}
          numberOfLines={3}
          color="textInverse"
        />
        {cta ? (
          <Text variant="semiBold" fontSize={15} lineHeight={18} numberOfLines={1} color={ctaColor}>
            {cta}
          </Text>
        ) : null}
      </Column>
    </Touchable>
  );
}
