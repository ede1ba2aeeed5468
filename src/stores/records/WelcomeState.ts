/** How far somebody has come through the first questions. */
export interface WelcomeState {
  /** Route of the question at which they left. */
  readonly skippedAt?: string;
  readonly seenWelcomeScreen?: boolean;
  readonly seenTravelCountryPicker?: boolean;
  readonly seenMaritalStatus?: boolean;
  readonly seenTripIntensity?: boolean;
  readonly seenBudgetPreferences?: boolean;
}
