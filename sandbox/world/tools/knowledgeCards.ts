const sections = (title: string, points: readonly string[]) =>
  `<h2>${title}</h2><ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>`;

/** What the company's experts have written down, by the id of the card. HTML. */
export const knowledgeCards: Readonly<Record<string, string>> = {
  'maldives-rules':
    sections('Entering the Maldives', [
      'A passport that is valid for one more month',
      'The traveller declaration, filled in online up to 96 hours before the flight',
      'A booking for every night',
    ]) +
    sections('Coming home', [
      'Shells and corals must stay',
      'Keep the receipt of what you buy at the airport',
    ]),
};
