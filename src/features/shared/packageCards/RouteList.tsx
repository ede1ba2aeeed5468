/*
 * Draws a trip's cities in one line behind a directions icon: the first two by name with an arrow
 * between them, the others as a count.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { countOf } from '#/foundation/utils/countOf';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade1dot5 } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight, CONSTANT_directionsIcon } from '#/ui/tokens/glyphNames';

export interface RouteListProps {
  /**
   * In the order of the trip. The name is all that is read of a city, and one visited twice counts
   * twice.
   */
  cities?: readonly { cityName: string }[];
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of every text in the row. */
  routeListTextStyle?: StyleProp<TextStyle>;
}

/** The route of a trip in one line: two cities, and how many more there are. */
export function RouteList({ cities = [], containerStyle, routeListTextStyle }: RouteListProps) {
  // Paris, Rome, Milan and Oslo name the first two and leave 2 in `others`. With two cities or
  // fewer the count is not drawn, and with none only the icon remains.
  const [first, second, ...others] = cities;
  // Spread first on each text, so that the count can drop the side margins and refuse to shrink.
  const city = { fontSize: 14, numberOfLines: 1, marginHorizontal: 8, style: routeListTextStyle };
  return (
    <Row alignItems="center" marginBottom={12} style={containerStyle}>
      <FontIcon name={CONSTANT_directionsIcon} size={16} color={CONSTANT_shade1dot5} />
      {first && (
        <Text {...city} color={CONSTANT_black2}>
          {first.cityName}
        </Text>
      )}
      {second && (
        <>
          <FontIcon name={CONSTANT_arrowRight} size={12} color={CONSTANT_shade1dot5} />
          <Text {...city} color={CONSTANT_black2}>
            {second.cityName}
          </Text>
        </>
      )}
      {others.length > 0 && (
        <Text {...city} marginHorizontal={0} flexShrink={0} color={CONSTANT_shade1dot5}>
          {`+${countOf(others.length, 'city', 'cities')}`}
        </Text>
      )}
    </Row>
  );
}
