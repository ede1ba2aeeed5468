/*
 * Checks which environment a set of variables selects and which sets stop a build, handing over
 * plain objects so that the variables of the test run play no part.
 */
import { readEnvironment } from './readEnvironment';

const standIn = { EXPO_PUBLIC_DEVICE_SERVICES_URL: 'https://stand-in.example/' };

it.each([
  [{}, 'local'],
  [{ ENVIRONMENT: 'production' }, 'production'],
  [{ ENVIRONMENT: 'production', EXPO_PUBLIC_ENVIRONMENT: 'local' }, 'production'],
  [{ ENVIRONMENT: 'staging', ...standIn }, 'staging'],
])('builds %j for %s', (variables, environment) => {
  expect(readEnvironment(variables)).toBe(environment);
});

// Names must match exactly: the capital in `Production` is enough to be refused.
it.each([
  [{ ENVIRONMENT: 'prod' }, 'must be one of'],
  [{ ENVIRONMENT: '' }, 'must be one of'],
  [{ EXPO_PUBLIC_ENVIRONMENT: 'Production' }, 'must be one of'],
  [{ ENVIRONMENT: 'production', ...standIn }, 'without a sign-in'],
])('refuses to build %j', (variables, reason) => {
  expect(() => readEnvironment(variables)).toThrow(reason);
});
