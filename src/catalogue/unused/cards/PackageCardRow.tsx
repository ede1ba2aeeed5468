/*
 * Puts a heading over a carousel and makes one `PackageCard` from the fields of each package.
 */
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

import { PackageCard, type PackageCardProps } from './PackageCard';

export function PackageCardRow({
  title,
  packages,
}: {
  title: string;
  /**
   * The slugs serve as keys, so they must be unique within a row. An empty list still leaves the
   * heading.
   */
  packages: readonly PackageCardProps[];
}) {
  // `firstMargin` repeats the heading's left margin of 24, so change both together.
  return (
    <Column gap={16} marginVertical={16}>
      <Text role="heading" variant="subheading" marginLeft={24} lineHeight={24} color={CONSTANT_black1}>
        {title}
      </Text>
      <GradientBoxCarousel firstMargin={24}>
        {packages.map((card) => (
          <PackageCard key={card.slug} {...card} />
        ))}
      </GradientBoxCarousel>
    </Column>
  );
}
