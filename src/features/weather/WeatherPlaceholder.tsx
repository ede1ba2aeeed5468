/*
 * Fills the upper part of the weather screen with still pictures, a dashed temperature and a
 * sentence on when the details will come. It takes no props and reads no store, so WeatherScreen
 * alone decides when it appears.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade3 } from '#/ui/tokens/colors';
import { CONSTANT_weatherCardPlaceholder, CONSTANT_weatherGraphInactive } from '#/ui/tokens/images';

import { LargeTemperature } from './LargeTemperature';

/** Stands for the card and the chart while the trip is still far off. */
export function WeatherPlaceholder() {
  // The height is fixed at 320: 24 of padding, a row of 72 and a graph of 200 leave 24 between the
  // two. In the graph, the padding of 72 moves the centred sentence from 100 down to 136.
  return (
    <Column height={320} justifyContent="space-between" paddingTop={24}>
      <Row justifyContent="space-between" gap={8} marginHorizontal={24}>
        <Picture
          source={CONSTANT_weatherCardPlaceholder}
          contentFit="contain"
          accessibilityLabel=""
          style={{ flexShrink: 1, width: 192, height: 72 }}
        />
        <LargeTemperature text={'--\u00b0'} icon="clear-day" color={CONSTANT_shade3} />
      </Row>
      <Box justifyContent="center" height={200} paddingTop={72}>
        <Picture
          source={CONSTANT_weatherGraphInactive}
          contentFit="fill"
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
        <Text variant="body" marginHorizontal={24} textAlign="center" color={CONSTANT_black2}>
          Detailed weather reports will be available as you get closer to your departure date.
        </Text>
      </Box>
    </Column>
  );
}
