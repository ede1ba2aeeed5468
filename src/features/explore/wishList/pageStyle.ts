/** Room for the bar that floats over the explore home. */
export const pageStyle = { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 100 };
