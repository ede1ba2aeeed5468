/** The account into which a trip's refunds are paid. */
export interface BankDetails {
  accNumber: string;
  accName: string;
  ifscCode: string;
  /** "SAVINGS" or "CURRENT". */
  accountType: string;
  remarks: string;
}

export const NO_BANK_DETAILS: BankDetails = {
  accNumber: '',
  accName: '',
  ifscCode: '',
  accountType: '',
  remarks: '',
};
