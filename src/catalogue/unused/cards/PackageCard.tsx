/*
 * Presents a travel package as a link, with a region flag over its picture and the title and price
 * below. A press records an analytics event and then opens the package's web page. The card keeps
 * no state of its own.
 */
import { StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_Home } from '#/foundation/constants/analyticsEvents';
import { CONSTANT_leadSourceMappingQueryParams } from '#/foundation/constants/appConstants';
import { openUrl } from '#/foundation/links/openUrl';
import { formatRupees } from '#/foundation/utils/formatRupees';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_firstColor, CONSTANT_shade5 } from '#/ui/tokens/colors';
import { CONSTANT_primaryLight } from '#/ui/tokens/fonts';

export interface PackageCardProps {
  title: string;
  image: PictureSource;
  /** For one person, in rupees. */
  price: number;
  /** The path of the package's page on the web site. */
  slug: string;
  /** Stands on a flag in `color`, which ends in the picture `triangle`. */
  region: string;
  /**
   * Fills only the box behind the region. `triangle` is drawn untinted, so the caller has to pick
   * a picture in the same colour.
   */
  color: Color;
  triangle: PictureSource;
}

export function PackageCard({ title, image, price, slug, region, color, triangle }: PackageCardProps) {
  function open() {
    recordEvent(CONSTANT_Home.event, { click: CONSTANT_Home.click.packageCard });
    // The parts are joined without separators, so a slash between the base address and the slug
    // has to come from one of them.
    openUrl(`${CONSTANT_productUrl}${slug}${CONSTANT_leadSourceMappingQueryParams}`);
  }

  // `slice(0, -3)` cuts the last three characters off the formatted price, so `₹12,500.00` would
  // become `₹12,500`. This relies on an ending of that length: with none, the cut would take
  // digits of the amount itself.
  return (
    <Touchable role="link" gap={8} width={224} marginRight={16} activeOpacity={0.8} onPress={open}>
      <SmartImage source={image} style={styles.picture} />
      <Row position="absolute" top={0} left={0}>
        <Box justifyContent="center" paddingHorizontal={8} borderTopLeftRadius={5} backgroundColor={color}>
          <Text variant="smallStrong" color="textInverse">
            {region}
          </Text>
        </Box>
        <SmartImage source={triangle} resizeMode="contain" style={styles.triangle} />
      </Row>
      <Text variant="small" fontFamily={CONSTANT_primaryLight} color={CONSTANT_black1}>
        {title}
      </Text>
      <Text variant="bodyStrong" color={CONSTANT_firstColor}>
        {formatRupees(price).slice(0, -3)}
        <Text fontFamily={CONSTANT_primaryLight}>/person</Text>
      </Text>
    </Touchable>
  );
}

/**
 * The picture is as wide as the card, so the two values of 224 belong together. Its background
 * colour fills the frame while no picture is drawn there.
 */
const styles = StyleSheet.create({
  picture: { width: 224, height: 144, borderRadius: 5, backgroundColor: CONSTANT_shade5 },
  triangle: { width: 9.5, height: 24 },
});
