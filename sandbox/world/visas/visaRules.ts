/**
 * Holds what a visa costs, how long it takes and how it is obtained, looked up by country id. An
 * id without a rule gives `undefined`, although the type promises a rule.
 */
interface VisaRule {
  visaType: 'ON_ARRIVAL' | 'E_VISA' | 'STICKER';
  /** As shown: "Schengen tourist visa". */
  name: string;
  /** For one person, in rupees. */
  cost: number;
  intro: string;
  processingDays: number;
}

/**
 * Countries 4, 5 and 6 share this one object, so a change to it applies to all three.
 */
const schengen: VisaRule = {
  visaType: 'STICKER',
  name: 'Schengen tourist visa',
  cost: 7800,
  intro: 'One visa for 29 countries, for up to 90 days.',
  processingDays: 15,
};

/** Keyed by the country's id. */
export const visaRules: Readonly<Record<number, VisaRule>> = {
  1: {
    visaType: 'ON_ARRIVAL',
    name: 'Visa on arrival',
    cost: 0,
    intro: 'You get a free stamp for 30 days at the airport.',
    processingDays: 0,
  },
  2: {
    visaType: 'E_VISA',
    name: 'Tourist e-visa',
    cost: 6900,
    intro: 'It comes by e-mail. Print it, and take it along.',
    processingDays: 4,
  },
  3: {
    visaType: 'ON_ARRIVAL',
    name: 'Visa on arrival',
    cost: 4600,
    intro: 'You get it at the airport within half an hour.',
    processingDays: 0,
  },
  4: schengen,
  5: schengen,
  6: schengen,
};
