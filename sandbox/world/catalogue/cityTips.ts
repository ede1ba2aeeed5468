/**
 * Keeps a handful of local tips for each holiday city as plain data, read by city id. The shape is
 * private to this module, and other modules get at the data through the exported record. Its keys
 * are the ids of the eight holiday cities in cities.ts, so a new holiday city needs an entry here
 * as well. Hub cities, numbered from 100, have none: looking up 100 gives undefined. Nothing is
 * computed or checked at run time.
 */
interface CityTip {
  /**
   * Plain text without tags, unlike the descriptions of hotels and activities, which are wrapped
   * in paragraphs.
   */
  title: string;
  /**
   * A single sentence in every entry, which leads into the points. The type does not limit its
   * length.
   */
  content: string;
  /**
   * Stored without quotation marks around it, so whoever displays it has to add them if they are
   * wanted. It may run to several sentences.
   */
  quote: string;
  /**
   * Separate pieces of text, without bullets or closing full stops. Every city has four of them,
   * but the type allows any number, even none, so code that reads them should not count on four.
   * Some contain quotation marks of their own.
   */
  points: readonly string[];
  /** Shown as a video, by the id of the video host. */
  video: { id: string; title: string };
}

/** What somebody who knows the city would tell, by the city's id. */
export const cityTips: Readonly<Record<number, CityTip>> = {
  10: {
    title: 'Paris like a local',
    content: 'The best of the city costs nothing, if you know when to come.',
    quote: 'Sit outside. Order one coffee. Stay for two hours.',
    points: [
      'Say "Bonjour" first, and everybody is friendly',
      'A carnet of metro tickets saves a third',
      'Museums are empty on Wednesday evenings',
      'Tap water is free: ask for "une carafe d’eau"',
    ],
    video: { id: '310010', title: 'Along the Seine in ten seconds' },
  },
  11: {
    title: 'Lucerne in good weather and bad',
    content: 'Look at the mountain webcams at breakfast, then decide.',
    quote: 'The lake has a different colour every hour.',
    points: [
      'Your pass is good for all boats',
      'Take a jacket, even in July',
      'The supermarket at the station is open on Sundays',
      'Fountains all over town have drinking water',
    ],
    video: { id: '310011', title: 'The lake from above' },
  },
  12: {
    title: 'Rome without queues',
    content: 'Early, late or at lunch time: then the city is yours.',
    quote: 'Cappuccino after eleven? We will say nothing.',
    points: [
      'Fill your bottle at any street fountain',
      'Cover shoulders and knees in churches',
      'Dinner begins at eight',
      'Validate your bus ticket on board',
    ],
    video: { id: '310012', title: 'Seven hills, one scooter' },
  },
  20: {
    title: 'Dubai and the heat',
    content: 'Out in the morning, inside at noon, out again when the lights go on.',
    quote: 'Take the wooden boat. It costs one dirham and is the best ride in town.',
    points: [
      'The metro has a carriage for women and children',
      'Weekends are Saturday and Sunday',
      'Book the tower for the hour before sunset',
      'Taxis have a meter and take cards',
    ],
    video: { id: '310020', title: 'From the creek to the clouds' },
  },
  30: {
    title: 'Bangkok, plate by plate',
    content: 'Where the queue is long and the menu is short, sit down.',
    quote: 'Not spicy means a little spicy.',
    points: [
      'River boats are faster than taxis',
      'Take your shoes off before a temple',
      'Agree on the price before you sit in a tuk-tuk',
      'Carry small notes',
    ],
    video: { id: '310030', title: 'A night on the river' },
  },
  31: {
    title: 'Krabi with the tide',
    content: 'The sea decides which beach is the best one today.',
    quote: 'Take the first boat. Have the lagoon to yourself.',
    points: [
      'Sun cream that spares the corals, please',
      'Keep phones in a dry bag on the boats',
      'Monkeys open zips',
      'The night market starts at five',
    ],
    video: { id: '310031', title: 'Four islands, one boat' },
  },
  40: {
    title: 'Goa, slowly',
    content: 'Nothing here opens on time, and nobody minds.',
    quote: 'Ask for the fish of the day. Then ask who caught it.',
    points: [
      'Rent a scooter only with a helmet',
      'The south is quiet, the north is not',
      'Red flags on the beach mean: no swimming',
      'Try the cashew fruit before the cashew drink',
    ],
    video: { id: '310040', title: 'Palms, waves, hammock' },
  },
  49: {
    title: 'Island days',
    content: 'Shoes are needed on the first day and on the last.',
    quote: 'The best snorkelling is before breakfast.',
    points: [
      'Island time is often one hour ahead of Male',
      'Look, but never touch the corals',
      'Bring a shirt for the sun, not only cream',
      'Book the sandbank early',
    ],
    video: { id: '310049', title: 'Under the jetty' },
  },
};
