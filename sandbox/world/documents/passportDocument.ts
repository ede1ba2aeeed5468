import type { Traveller } from '#sandbox/world/travellers';

import type { Document } from './Document';

export const passportDocument = (traveller: Traveller): Document => ({
  title: `${traveller.firstName} ${traveller.lastName}`,
  subtitle: 'Papers sent by the traveller',
  sections: [
    {
      title: 'Passport',
      rows: [
        ['Number', traveller.passportNumber],
        ['Surname', traveller.lastName],
        ['Given name', traveller.firstName],
        ['Date of birth', traveller.birthDay],
        ['Issued', `${traveller.passportIssueDate}, ${traveller.passportIssueCity}`],
        ['Valid until', traveller.passportExpirationDate],
      ],
    },
    { title: 'PAN card', rows: [['Number', traveller.panCard]] },
  ],
});
