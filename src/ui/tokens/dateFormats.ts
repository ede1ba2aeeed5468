/** "Jan 05, Fri" */
export const CONSTANT_commonDateFormat = 'MMM DD, ddd';
/** "Jan 05, 2024" */
export const CONSTANT_visaDateFormat = 'MMM DD, YYYY';
/** "Jan 2024" */
export const CONSTANT_shortMonthAndYear = 'MMM YYYY';
/** "Jan 05" */
export const CONSTANT_shortCommonDateFormat = 'MMM DD';
/** "Fri, 05 Jan" */
export const CONSTANT_commonDateFormatReverse = 'ddd, DD MMM';
/** "02:30 pm" */
export const CONSTANT_shortTimeFormat = 'hh:mm a';
/** "05 Jan 2024" */
export const CONSTANT_GCMDateFormat = 'DD MMM YYYY';
/** "2024-01-05", kept in stores and sent in hotel searches */
export const CONSTANT_voucherDateFormat = 'YYYY-MM-DD';
/** "05/Jan/2024", exchanged with the back end */
export const CONSTANT_costingDateFormat = 'DD/MMM/YYYY';
