/** Room for the bar that floats over the explore home. */
export const pageStyle = { paddingHorizontal: 16, paddingBottom: 100 };
