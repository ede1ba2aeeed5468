/*
 * Turns a title, a region and a price into the props of a package card, then shows one card alone
 * and a row of cards headed by that same one. The picture, the slug and the styling are derived or
 * shared in one helper, so the list holds just what differs.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { SampleGroup } from '#/catalogue/stories';
import { PackageCard, type PackageCardProps } from '#/catalogue/unused/cards/PackageCard';
import { PackageCardRow } from '#/catalogue/unused/cards/PackageCardRow';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_packageTriangleGold } from '#/ui/tokens/images';

import { Padded } from './frames';

/**
 * The slug is the title in lower case with hyphens for spaces: 'Five days of towers and dunes'
 * gives 'packages/five-days-of-towers-and-dunes'. Other punctuation would stay in it.
 */
const toCard = (title: string, region: string, price: number): PackageCardProps => ({
  title,
  region,
  price,
  image: { uri: samplePicture('beach', region.toLowerCase()) },
  slug: `packages/${title.toLowerCase().replaceAll(' ', '-')}`,
  color: theme.colors.yellow002,
  triangle: CONSTANT_packageTriangleGold,
});

const first = toCard('A week of beaches and temples in Bali', 'Bali', 59699.5);
const packages = [
  first,
  toCard('Six nights between Bangkok and Krabi', 'Thailand', 63745.5),
  toCard('Five days of towers and dunes', 'Dubai', 71250.5),
  toCard('Four nights in a villa on the water', 'Maldives', 88990.5),
  toCard('Island hopping for the whole family', 'Seychelles', 104380.5),
  toCard('Ten days along the southern coast', 'Australia', 122165.5),
];

export const packageSamples: SampleGroup = {
  PackageCard: {
    'Package Card': () => (
      <Padded>
        <PackageCard {...first} />
      </Padded>
    ),
  },
  PackageCardRow: {
    'Package Carousel': () => <PackageCardRow title="Holidays by the sea" packages={packages} />,
  },
};
