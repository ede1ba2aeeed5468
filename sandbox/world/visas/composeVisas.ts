/*
 * Turns the costed visas of an itinerary into the list entries and detail pages that the app
 * shows. `visasOf` comes first and gives each visa its step, taken from the trip; the step and the
 * rule of the country then decide nearly everything else. `toVisaDetails` shows either a short
 * preview with a window or the full row of stages from `stagesOf`, which ends with the decision.
 * Nothing is stored here, so a changed step shows as soon as the visas are composed again.
 */
import type { CostedVisa, ItineraryDetail } from '#/stores/records/Itinerary';
import type { VisaContact, VisaDetails, VisaListEntry, VisaStage } from '#/stores/records/Visa';
import type { Clock } from '#sandbox/world/clock';
import { toDayAndMonth } from '#sandbox/world/dates';
import type { StaffMember } from '#sandbox/world/staff';
import { staff } from '#sandbox/world/staff';
import type { Trip, VisaStep } from '#sandbox/world/trips/Trip';

import { visaDocuments } from './visaDocuments';
import { visaRules } from './visaRules';

const colours = {
  done: 'rgba(0,198,132,1)',
  active: 'rgba(77,159,197,1)',
  later: 'rgba(155,155,155,1)',
  refused: 'rgba(255,87,109,1)',
} as const;

/**
 * A costed visa and how far it has come. `countryId` finds its rule in `visaRules`, which may have
 * none for it.
 */
interface TripVisa {
  visaId: string;
  country: string;
  countryId: number;
  step: VisaStep;
}

/** A visa that is given at the border needs no papers. */
export const isOnArrival = ({ countryId }: Pick<TripVisa, 'countryId'>) =>
  visaRules[countryId]?.visaType === 'ON_ARRIVAL';

/** An e-visa takes no appointment, and the passport never leaves its owner. */
const isOnline = ({ countryId }: TripVisa) => visaRules[countryId]?.visaType === 'E_VISA';

/** A trip that has begun has its visas. Before that, papers are collected unless the trip says more. */
const stepOf = (trip: Trip, countryId: number): VisaStep =>
  trip.visaSteps?.[countryId] ?? (trip.startsIn > 0 ? 'PAPERS' : 'GRANTED');

export const visasOf = (trip: Trip, details: ItineraryDetail): readonly TripVisa[] =>
  Object.values<CostedVisa>(details.visaCostings?.costingById ?? {}).map(({ configKey, country }) => {
    // The number after the underscore is the country: "visa_4" gives 4. A key of another form
    // would give NaN and so find no rule.
    const countryId = Number(configKey.split('_')[1]);
    return {
      visaId: `${trip.itineraryId}-${configKey}`,
      country,
      countryId,
      step: stepOf(trip, countryId),
    };
  });

const summaries: Record<VisaStep, string> = {
  WINDOW: 'Your application window opens soon',
  PAPERS: 'Collect your papers',
  EMBASSY: 'Your passport is at the embassy',
  GRANTED: 'All set',
  REJECTED: 'Let us talk about what to do next',
};

/**
 * A country without a rule is shown as a sticker visa with an empty name. For a visa on arrival
 * the intro of the rule replaces the summary of the step, which would speak of papers that nobody
 * has to collect.
 */
export const toListEntry = (visa: TripVisa): VisaListEntry => {
  const { visaId, country, countryId, step } = visa;
  const rule = visaRules[countryId];
  return {
    visaId,
    visaType: rule?.visaType ?? 'STICKER',
    title: `Visa for ${country}`,
    body: (isOnArrival(visa) && rule?.intro) || summaries[step],
    visaStr: rule?.name ?? '',
    updatesAvailable: step === 'EMBASSY',
  };
};

const toContact = ({ imageUrl, name, role, mobileNumber }: StaffMember): VisaContact => ({
  image: { uri: imageUrl },
  name,
  tag: role,
  mobileNumber,
});

/** The stages before the decision, with what each says until it is completed, and afterwards. */
const stageTexts = [
  { title: 'Papers', open: 'We check them before anybody else does', done: 'Checked and complete' },
  { title: 'Appointment', open: 'Fingerprints and a photo', done: 'Fingerprints and photo are taken' },
  { title: 'Embassy', open: 'They keep your passport while they decide', done: 'Your passport is back' },
];

/**
 * How many stages are completed, which is also the index of the current one. EMBASSY is 2: papers
 * and appointment are done, the third stage is in progress. With 3, all of them are past and only
 * the decision is left to show.
 */
const reached: Record<VisaStep, number> = { WINDOW: 0, PAPERS: 0, EMBASSY: 2, GRANTED: 3, REJECTED: 3 };

/**
 * Both answers go to the same path; the request itself has to say which one it is, in its
 * `visaStatus`.
 */
const DECISIONS_PATH = 'mobile/visa/decisions';

/**
 * `index` is the position in `stageTexts`, so reordering the stages there means changing the cases
 * here. Called for completed stages and the current one, not for later ones.
 */
function substagesOf(index: number, isReached: boolean): VisaStage['substages'] {
  if (index === 0) {
    return [
      {
        title: 'TO SEND',
        body: 'Scans are fine for a first look.',
        icon: 'document',
        email: staff.VISA_OWNER.email,
        listCheckBox: [
          { text: 'Passport', icon: 'check', color: colours.done },
          {
            text: 'Bank statements',
            icon: isReached ? 'check' : undefined,
            color: isReached ? colours.done : colours.active,
            notes: { title: 'Please note', text: 'Every page needs the stamp of the bank.' },
          },
        ],
      },
    ];
  }
  if (index === 1) {
    return [{ title: 'WHERE', body: 'Visa centre, 3rd floor. Be there 15 minutes early.', icon: 'location' }];
  }
  if (isReached) return [{ title: 'THANK YOU', body: 'We have noted the embassy’s answer.', icon: 'idcard' }];
  // The embassy stage while it is open is the one place that offers the actions for reporting an
  // answer.
  return [
    {
      title: 'ANY NEWS?',
      body: 'Tell us as soon as your passport is back.',
      icon: 'idcard',
      stageNotes: 'The answer is a sticker in the passport, or a letter beside it.',
      action: {
        granted: { url: DECISIONS_PATH },
        rejected: { url: DECISIONS_PATH },
        expedite: { link: `mailto:${staff.VISA_OWNER.email}` },
      },
    },
  ];
}

/**
 * Closes the row of stages for every step. Until there is an answer it is a grey placeholder; both
 * answers are marked active, as no stage before them is by then.
 */
function decisionStage(step: VisaStep): VisaStage {
  if (step === 'GRANTED') {
    return {
      stage: 'GRANTED',
      active: true,
      color: colours.done,
      title: 'Granted',
      body: 'Nothing stands between you and your trip',
      footer: { icon: 'checkmark1', text: 'Check the dates and your name', color: colours.done },
    };
  }
  if (step === 'REJECTED') {
    return {
      stage: 'REJECTED',
      active: true,
      color: colours.refused,
      title: 'Refused',
      body: 'That happens, and there is a second way',
      substages: [
        {
          title: 'NEXT',
          body: 'Joseph calls you today to apply again.',
          icon: 'call-end',
          color: colours.refused,
        },
      ],
    };
  }
  return {
    stage: 'NOT_STARTED',
    active: false,
    color: colours.later,
    title: 'Decision',
    body: 'Fingers crossed',
  };
}

function stagesOf(visa: TripVisa): readonly VisaStage[] {
  const current = reached[visa.step];
  // Cut from the end, so that the index of the remaining stage still fits `reached` and
  // `substagesOf`.
  const toPass = isOnline(visa) ? stageTexts.slice(0, 1) : stageTexts;
  // For a sticker visa at EMBASSY, stages 0 and 1 are completed and 2 is in progress, followed by
  // a decision not yet started. At PAPERS, stage 0 is in progress and the other two are not
  // started.
  const stages = toPass.map(({ title, open, done }, index): VisaStage => {
    const isReached = index < current;
    const texts = { title, body: isReached ? done : open };
    // Stages still to come get no substages, so nothing is asked of the traveller too early.
    if (index > current) return { ...texts, stage: 'NOT_STARTED', active: false, color: colours.later };
    return {
      ...texts,
      stage: isReached ? 'COMPLETED' : 'IN_PROGRESS',
      active: !isReached,
      color: isReached ? colours.done : colours.active,
      substages: substagesOf(index, isReached),
    };
  });
  return [...stages, decisionStage(visa.step)];
}

const onlineHelpData = [
  {
    q: '<p>Do children need a visa of their own?</p>',
    a: '<p>Yes, from the first day. Both parents <b>sign the form</b>.</p>',
  },
  {
    q: '<p>What does the embassy look at first?</p>',
    a: '<p>At your bank statements, and at a good reason to come home.</p>',
  },
];

const embassyHelpData = [
  {
    q: '<p>Can I travel while my passport is at the embassy?</p>',
    a: '<p>No. Plan two quiet weeks, also for trips at home that need it.</p>',
  },
  ...onlineHelpData,
];

const arrivalHelpData = [
  {
    q: '<p>Where do I get it?</p>',
    a: '<p>At the counter before passport control. Follow the signs, and the others.</p>',
  },
  {
    q: '<p>What do they want to see?</p>',
    a: '<p>Your passport, your flight home, and where you stay. <b>All of it is in this app.</b></p>',
  },
];

function helpFor(visa: TripVisa) {
  if (isOnArrival(visa)) return arrivalHelpData;
  return isOnline(visa) ? onlineHelpData : embassyHelpData;
}

/** The days between the expected visa and the departure. */
const SPARE_DAYS = 7;

export function toVisaDetails(trip: Trip, visa: TripVisa, clock: Clock): VisaDetails {
  const { visaId, country, countryId, step } = visa;
  const rule = visaRules[countryId];
  // A visa on arrival has no stages to pass, so it gets the preview whatever its step.
  const hasWindow = isOnArrival(visa) || step === 'WINDOW';
  const processingDays = rule?.processingDays ?? 0;
  // Leaves room for the processing and the spare days, but never lies before tomorrow. For a trip
  // in 40 days with 15 days of processing, the window opens in 18 days.
  const opensIn = Math.max(1, trip.startsIn - processingDays - SPARE_DAYS);
  const opensAt = clock.day(opensIn);
  // In the same example the visa is due in 33 days, 7 before departure. If the trip starts in 10
  // days, the window opens in 1 and the due day, 16 by the sum, is held at 10.
  const dueAt = clock.day(Math.min(opensIn + processingDays, trip.startsIn));

  // The optional parts are spread in, so their keys are absent rather than undefined when they do
  // not apply. A visa on arrival is dated on the first day of the trip instead of the due day. For
  // the others, what the trip knows of the applicant overrides the common `visaDocuments`.
  return {
    visaId,
    visaStage: step === 'WINDOW' ? 'WINDOW_NOT_OPENED' : step,
    visaType: rule?.visaType ?? 'STICKER',
    showVisaAnimation: step === 'GRANTED' && !!trip.hasNewVisa,
    visaStr: rule?.name,
    countryStr: country,
    visaIntroStr: `<p>${rule?.intro}</p>`,
    ...(hasWindow && {
      visaWindowDetails: {
        windowOpenTime: opensAt,
        currentTime: clock.now(),
        convertedTime: clock.day(-trip.bookedDaysAgo),
        title: rule?.name,
        body: rule?.intro,
      },
    }),
    visaStageDetails: hasWindow
      ? [
          isOnArrival(visa)
            ? { stage: 'NOT_STARTED', title: 'Your passport', body: 'In your hand luggage' }
            : { stage: 'NOT_STARTED', title: 'Your papers', body: 'From now on' },
          {
            stage: 'NOT_STARTED',
            title: 'Your visa',
            body: toDayAndMonth(isOnArrival(visa) ? clock.day(trip.startsIn) : dueAt),
          },
        ]
      : stagesOf(visa),
    visaDocsMetaDetails: isOnArrival(visa) ? {} : { ...visaDocuments, ...trip.visaApplicant },
    accountOwnerDetails: toContact(staff.VISA_OWNER),
    visaSpecialistDetails: toContact(staff.VISA_OWNER),
    visaHelpData: helpFor(visa),
    ...(step === 'REJECTED' && { visaInfoFooter: 'Joseph knows what to do now.' }),
  };
}
