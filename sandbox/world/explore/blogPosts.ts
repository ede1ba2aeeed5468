import type { Color } from '#/ui/primitives/StyleProps';

interface BlogPost {
  slug: string;
  topic: string;
  title: string;
  colour: Color;
  paragraphs: readonly string[];
}

/** The articles on the company's site. */
export const blogPosts: readonly BlogPost[] = [
  {
    slug: 'one-bag',
    topic: 'Packing',
    title: 'One bag for ten days',
    colour: '#00774F',
    paragraphs: [
      'Five shirts, two pairs of trousers, and shoes that have walked before. Wash on day five.',
      'What you pack “just in case” can be bought there, in the one case in ten.',
    ],
  },
  {
    slug: 'a-day-in-paris',
    topic: 'Money',
    title: 'What a day in Paris really costs',
    colour: '#3E2598',
    paragraphs: [
      'Coffee at the bar costs half of what it does at the table. Lunch menus beat dinner by ten euros.',
      'Many museums are free on the first Sunday of the month. So is the river, every day.',
    ],
  },
  {
    slug: 'where-drivers-eat',
    topic: 'Food',
    title: 'Eat where the drivers eat',
    colour: '#BF364A',
    paragraphs: [
      'They know the city, they have half an hour, and they come back tomorrow.',
      'Look for a short menu, a long queue and no photos of the food.',
    ],
  },
  {
    slug: 'maldives-in-may',
    topic: 'Seasons',
    title: 'Why we like the Maldives in May',
    colour: '#30448F',
    paragraphs: [
      'It rains for an hour, and then the sky has been washed. Villas cost a third less.',
      'The manta rays come with the rain. They have no idea that it is low season.',
    ],
  },
];
