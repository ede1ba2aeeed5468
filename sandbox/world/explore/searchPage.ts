import type { SearchPageContent } from '#/features/search/requests';
import { findPackage } from '#sandbox/world/packages/packages';
import type { PictureKind } from '#sandbox/world/picture';
import { picture } from '#sandbox/world/picture';

const theme = (title: string, kind: PictureKind) => ({
  title,
  image: picture(kind, title.toLowerCase()),
  searchQuery: `${title.toLowerCase()}-packages`,
});

const resort = (title: string, kind: PictureKind, slug: string) => ({
  title,
  image: picture(kind, slug),
  slug,
  isDeal: !!findPackage(slug)?.deal,
});

export const searchPage: SearchPageContent = {
  vacationTheme: {
    title: 'Holidays by theme',
    data: [
      theme('Honeymoon', 'island'),
      theme('Beach', 'beach'),
      theme('Family', 'palace'),
      theme('Adventure', 'mountains'),
    ],
  },
  topResort: {
    title: 'Top resorts',
    data: [
      resort('Coral Veli, Maldives', 'island', 'island-days'),
      resort('Dhoni Lagoon, Maldives', 'island', 'villa-over-the-lagoon'),
      resort('Cavelossim Bay, Goa', 'beach', 'weekend-at-cavelossim-bay'),
      resort('Jumeirah Dunes, Dubai', 'hotel', 'dunes-at-the-door'),
    ],
  },
};
