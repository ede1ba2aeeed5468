/*
 * Draws a single notice as a row of an optional icon and up to four optional texts. A tap anywhere
 * on it passes the link, its data and the deep link to `openFromWidget`. It isn't part of a swipe
 * stack and keeps no state.
 */
import { StyleSheet } from 'react-native';

import { openFromWidget, type FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import type { AlertCardV2Data } from '#/stores/records/TripFeedWidget';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_fifteenthColor,
  CONSTANT_secondColor,
  CONSTANT_white,
  CONSTANT_whiteAlpha,
} from '#/ui/tokens/colors';
import { CONSTANT_visaWidgetWaveIllus } from '#/ui/tokens/images';

/** One notice in full width, such as the one about visas. */
export function AlertCardV2({
  tag,
  title,
  message,
  cta,
  icon,
  highlightIcon = true,
  backgroundColor = CONSTANT_fifteenthColor,
  pattern,
  link,
  modalData,
  deepLink,
  containerStyle,
  ...widget
}: FeedWidgetProps & AlertCardV2Data) {
  // The pattern comes first so that icon and texts are drawn over it. Without `highlightIcon` the
  // circle loses its colour but keeps its 36 by 36, so the texts don't shift. Tag and title are
  // held to one line, while the message has no limit and makes the card grow.
  return (
    <Touchable
      activeOpacity={0.8}
      flexDirection="row"
      gap={16}
      marginHorizontal={24}
      padding={16}
      borderRadius={6}
      overflow="hidden"
      backgroundColor={backgroundColor}
      onPress={() => openFromWidget(widget, { link, modalData, deepLink })}
      style={containerStyle}
    >
      {pattern === 'VISA_ALERT' && (
        <SmartImage source={CONSTANT_visaWidgetWaveIllus} style={styles.pattern} />
      )}
      {icon ? (
        <Box
          alignItems="center"
          justifyContent="center"
          width={36}
          height={36}
          borderRadius={18}
          backgroundColor={highlightIcon ? CONSTANT_whiteAlpha(0.2) : undefined}
        >
          <FontIcon name={icon} size={18} color={CONSTANT_white} />
        </Box>
      ) : null}
      <Column flex={1} gap={4} alignItems="flex-start">
        {tag ? (
          <Text
            variant="semiBold"
            fontSize={11}
            lineHeight={14}
            numberOfLines={1}
            color={CONSTANT_whiteAlpha(0.7)}
          >
            {tag}
          </Text>
        ) : null}
        {title ? (
          <Text variant="semiBold" fontSize={15} lineHeight={18} numberOfLines={1} color="textInverse">
            {title}
          </Text>
        ) : null}
        {message ? <Text color="textInverse">{message}</Text> : null}
        {cta ? (
          <Text variant="captionStrong" marginTop={4} color={CONSTANT_secondColor}>
            {cta}
          </Text>
        ) : null}
      </Column>
    </Touchable>
  );
}

/**
 * Being absolute, the pattern takes no room in the row and sits right in the lower corner in spite
 * of the card's padding of 16. A width of 72 at 7 to 5 gives a height of about 51, and the card's
 * `overflow` cuts it to the rounded corner.
 */
const styles = StyleSheet.create({
  pattern: { position: 'absolute', right: 0, bottom: 0, width: 72, aspectRatio: 7 / 5 },
});
