import { runDeferred } from '#/foundation/logging/runDeferred';
import * as analytics from '#/platform/analytics/analytics';
import * as marketingAnalytics from '#/platform/analytics/marketingAnalytics';
import { buildSettings } from '#/platform/buildSettings';

interface UserDetails {
  id: string;
  name: string;
  email: string;
  phoneNumber: string;
}

/** Tells the analytics services who the user is, in every build. */
export function setUserDetails({ id, name, email, phoneNumber }: UserDetails): void {
  const address = email || `${phoneNumber}@${buildSettings.noMailDomain}`;
  runDeferred(() => {
    marketingAnalytics.login(id);
    analytics.setUser(id, { name, email: address, phoneNumber });
    marketingAnalytics.setUserAttribute('email', address);
    marketingAnalytics.setUserAttribute('phone', phoneNumber);
    marketingAnalytics.setUserAttribute('firstName', name);
  });
}

/** Called when the user has logged out. Later events belong to no user. */
export function forgetUserDetails(): void {
  runDeferred(() => {
    marketingAnalytics.logout();
    analytics.setUser('', { name: '', email: '', phoneNumber: '' });
  });
}

/** One fact about the user for marketing. What isn't known isn't sent; false is known. */
export function setUserAttributes(name: string, value: unknown): void {
  if (!name || value === undefined || value === null || value === '') return;
  runDeferred(() => marketingAnalytics.setUserAttribute(name, value));
}
