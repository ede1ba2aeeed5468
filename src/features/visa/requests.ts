import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_sendVisaDocs } from '#/foundation/constants/endpoints';

interface ChecklistChoice {
  itineraryId: string;
  countryId: string | number;
  occupationType: string;
  groupType: string;
}

/** Has the back end e-mail the traveller the documents that their visa needs. */
export const emailChecklist = ({ groupType, ...choice }: ChecklistChoice) =>
  apiCall(withQuery(CONSTANT_sendVisaDocs, { ...choice, martialStatus: groupType }));
