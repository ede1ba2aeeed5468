/*
 * Checks which servers each kind of build talks to, and how addresses made from texts are encoded.
 * Every test gets its configuration from `load`, which evaluates the modules afresh under a chosen
 * environment name.
 */
import type * as EnvConfig from './envConfig';
import type * as Environment from './environment';

/**
 * The addresses are computed while the modules load, so the variable must be set and the module
 * registry reset before they are required. The old value is back before the caller uses the
 * result, so the environment name has to be fixed at load.
 */
function load(environment = '') {
  const before = process.env.EXPO_PUBLIC_ENVIRONMENT ?? '';
  process.env.EXPO_PUBLIC_ENVIRONMENT = environment;
  jest.resetModules();
  const config = {
    ...jest.requireActual<typeof EnvConfig>('./envConfig'),
    ...jest.requireActual<typeof Environment>('./environment'),
  };
  process.env.EXPO_PUBLIC_ENVIRONMENT = before;
  return config;
}

const SANDBOX = 'http://localhost:4100/';
const PRODUCT = 'https://www.quilmora.example/';

// Case counts: 'Production' is not production and gets the sandbox, as an empty name does.
test.each([
  { built: undefined, name: 'local', production: false, origin: SANDBOX },
  { built: 'local', name: 'local', production: false, origin: SANDBOX },
  { built: 'Production', name: 'Production', production: false, origin: SANDBOX },
  { built: 'staging', name: 'staging', production: false, origin: PRODUCT },
  { built: 'test', name: 'test', production: false, origin: PRODUCT },
  { built: 'production', name: 'production', production: true, origin: PRODUCT },
])('a build for $built talks to $origin', ({ built, name, production, origin }) => {
  const config = load(built);
  expect(config.getEnvironmentName()).toBe(name);
  expect(config.isProduction()).toBe(production);
  expect(config.envConfig.productUrl).toBe(origin);
  expect(config.CONSTANT_apiServerUrl).toBe(`${origin}api/`);
});

test('a local build reaches no server but the sandbox', () => {
  const { envConfig, CONSTANT_awsJsonServer, CONSTANT_imgixBaseUrl } = load('local');
  // Functions are called with sample texts, so that their addresses are checked too; keys and
  // partial paths drop out at the 'http' filter.
  const addresses = [...Object.values(envConfig), CONSTANT_awsJsonServer, CONSTANT_imgixBaseUrl]
    .map((value) => (typeof value === 'function' ? value('a', 'en') : value))
    .filter((value) => value.startsWith('http'));
  // Without a minimum, an empty list would pass the next check.
  expect(addresses.length).toBeGreaterThan(12);
  // The added slash lets an origin without its final slash match, but not one whose port merely
  // begins with the same digits.
  expect(addresses.filter((address) => !`${address}/`.startsWith(SANDBOX))).toEqual([]);
});

test('addresses built from texts are encoded', () => {
  const { CONSTANT_chatServerUrl, CONSTANT_googleTranslateTts } = load('staging');
  expect(CONSTANT_chatServerUrl('')).toBe('');
  expect(CONSTANT_chatServerUrl('?name=Meera K')).toMatch(/\/index-staging\.html\?name=Meera%20K$/);
  expect(CONSTANT_googleTranslateTts('salt & pepper', 'fr')).toMatch(
    /q=salt%20%26%20pepper&tl=fr&client=tw-ob$/,
  );
});
