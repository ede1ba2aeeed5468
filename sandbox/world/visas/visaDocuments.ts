/*
 * Builds the checklist of papers for a visa as sample data, with one entry for each pairing of
 * employment type and marital status. The groups are shared objects: all entries hold the same
 * `identity` and `money`, so changing one in place shows everywhere. `findVisaDocument` searches
 * the same groups by id, whoever needs the paper.
 */
import type { VisaDocsMetaDetails, VisaDocuments } from '#/stores/records/Visa';
import { fileAddress } from '#sandbox/world/files';

/**
 * The id also names the sample file: `photos` leads to `samples/photos/sample-photos.pdf`. Without
 * a sample, `false` is spread, which adds nothing, so `passport` has no `url` key at all.
 */
const document = (id: string, name: string, details: string, hasSample = false) => ({
  id,
  name,
  details: `<p>${details}</p>`,
  ...(hasSample && { url: fileAddress(`samples/${id}/sample-${id}.pdf`) }),
});

const identity = {
  categoryText: 'About you',
  items: [
    document('passport', 'Passport', 'Valid for six months after the trip, with two empty pages.'),
    document('photos', 'Two photos', '35 by 45 mm, white background, not older than six months.', true),
    document('form', 'Signed application form', 'We fill it in. You read and sign it.', true),
  ],
};

const money = {
  categoryText: 'About your money',
  items: [
    document('bank', 'Bank statements', 'Of the last six months, stamped by the bank.', true),
    document('tax', 'Tax returns', 'Of the last three years.'),
  ],
};

/**
 * The keys must equal the values in `employmentTypes`. A type without an entry here gets a group
 * with no heading and no items.
 */
const work: Record<string, VisaDocuments[string]> = {
  SALARIED: {
    categoryText: 'About your job',
    items: [
      document('payslips', 'Pay slips', 'Of the last three months.'),
      document('leave', 'Leave letter', 'From your employer, with your position and the dates.', true),
    ],
  },
  SELF_EMPLOYED: {
    categoryText: 'About your company',
    items: [
      document('registration', 'Registration of the company', 'A copy is enough.'),
      document('cover-letter', 'Cover letter', 'On your letterhead, with stamp and signature.', true),
    ],
  },
};

const family = {
  categoryText: 'About your family',
  items: [document('marriage', 'Marriage certificate', 'Only if your spouse’s name isn’t in your passport.')],
};

const employmentTypes = [
  { label: 'Salaried', value: 'SALARIED' },
  { label: 'Self employed', value: 'SELF_EMPLOYED' },
];

const maritalStatuses = [
  { label: 'Married', value: 'MARRIED' },
  { label: 'Single', value: 'SINGLE' },
];

/**
 * Two employment types and two marital statuses make four keys, such as `SALARIED###MARRIED`. The
 * two selected values together should form one of them. Entries for `SINGLE` have no `family` key.
 */
export const visaDocuments: VisaDocsMetaDetails = {
  title: 'Document Checklist',
  body: 'What the embassy wants to see',
  maritialStatusMap: maritalStatuses,
  employmentTypeMap: employmentTypes,
  selectedMaritialStatus: 'MARRIED',
  selectedEmploymentType: 'SALARIED',
  docsCheckList: Object.fromEntries(
    employmentTypes.flatMap((employment) =>
      maritalStatuses.map((marital) => [
        `${employment.value}###${marital.value}`,
        {
          identity,
          money,
          work: work[employment.value] ?? { categoryText: '', items: [] },
          ...(marital.value === 'MARRIED' && { family }),
        },
      ]),
    ),
  ),
  visaDocsFooter: {
    title: 'Must-knows about your papers',
    body: '<ul><li>Originals and one copy of each</li><li>No staples, no plastic covers</li><li>All names as in the passport</li></ul>',
  },
};

/**
 * Stops at the first match, so ids must be unique across all groups, both kinds of work included.
 * An unknown id gives `undefined`.
 */
export const findVisaDocument = (id: string) =>
  [identity, money, family, ...Object.values(work)]
    .flatMap(({ items }) => items)
    .find((one) => one.id === id);
