const ENVIRONMENTS = ['local', 'test', 'staging', 'production'];

/**
 * The environment that the app is built for. It stops a build that would be unsafe to ship.
 *
 * @param {Record<string, string | undefined>} variables
 */
function readEnvironment(variables = process.env) {
  const environment = variables.ENVIRONMENT ?? variables.EXPO_PUBLIC_ENVIRONMENT ?? 'local';
  if (!ENVIRONMENTS.includes(environment)) {
    throw new Error(`ENVIRONMENT is "${environment}", and must be one of ${ENVIRONMENTS.join(', ')}.`);
  }
  if (environment === 'production' && variables.EXPO_PUBLIC_DEVICE_SERVICES_URL) {
    throw new Error(
      'A production build takes no EXPO_PUBLIC_DEVICE_SERVICES_URL: ' +
        'the stand-in services hand out chats and pushes without a sign-in.',
    );
  }
  return environment;
}

module.exports = { readEnvironment };
