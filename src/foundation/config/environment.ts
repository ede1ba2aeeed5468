/*
 * Tells which environment the app was built for.
 */
import { buildSettings } from '#/platform/buildSettings';

export function getEnvironmentName() {
  return buildSettings.environment;
}

/**
 * The comparison is exact: 'Production' doesn't count.
 */
export function isProduction() {
  return getEnvironmentName() === 'production';
}
