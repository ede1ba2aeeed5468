/*
 * Builds the app and asserts what comes out: the scripts of the web and Android exports, and the
 * manifest of a generated Android project. The checks run one after another, and each works on
 * output that it has made itself. A failed assertion rejects the promise of `main`, which nothing
 * catches, so Node.js ends with an error and the later checks don't run.
 */
import { AndroidConfig } from 'expo/config-plugins';
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { cp, readdir, readFile, symlink } from 'node:fs/promises';
import path from 'node:path';

import { PERMISSIONS_OF_MAVEN_LIBRARIES, USED_PERMISSIONS } from './build/androidPermissions';
import { createScratchFolder } from './tools/createScratchFolder';
import { expo, PROJECT } from './tools/expo';
import { exportApp } from './tools/exportApp';
import { firstScriptSize, MAX_START_KB } from './tools/firstScriptSize';
import { readScripts } from './tools/readScripts';

const { getMainApplicationOrThrow, readAndroidManifestAsync } = AndroidConfig.Manifest;

type Manifest = AndroidConfig.Manifest.AndroidManifest;

const MAP_KEY = 'key-of-this-check';

/** Generates the native project in a copy, since it would otherwise lie in the checkout. */
async function generateAndroidManifest(environment: string) {
  const project = createScratchFolder();
  // The pattern is tested on the whole path relative to the project, so it skips these folders
  // only at the top. `android` is left out and generated anew, while `modules/<name>/android` is
  // source and gets copied.
  const isSource = (file: string) =>
    !/^(node_modules|android|dist|\.git|\.expo)$/.test(path.relative(PROJECT, file));
  await cp(PROJECT, project, { recursive: true, filter: isSource });
  // The copy left out the installed packages, but the config plugins are loaded from them. A link
  // provides them without copying.
  await symlink(path.join(PROJECT, 'node_modules'), path.join(project, 'node_modules'));

  await expo(['prebuild', '--platform', 'android', '--no-install'], {
    project,
    env: { ENVIRONMENT: environment, EXPO_PUBLIC_MAP_KEY: MAP_KEY },
  });
  return readAndroidManifestAsync(path.join(project, 'android/app/src/main/AndroidManifest.xml'));
}

/**
 * The paths of such a file in the app's own modules and in all installed packages, also those that others
 * bring.
 */
async function listAndroidFiles(file: string) {
  // The lock file's keys are folders such as `node_modules/expo`, nested ones included. The
  // project itself has an empty key, which the filter below drops: its manifest is passed to
  // `mergePermissions` separately.
  const { packages } = JSON.parse(await readFile(path.join(PROJECT, 'package-lock.json'), 'utf8'));
  const modules = (await readdir(path.join(PROJECT, 'modules'))).map((name) => `modules/${name}`);
  return [...Object.keys(packages).filter(Boolean), ...modules]
    .map((folder) => path.join(PROJECT, folder, 'android', file))
    .filter(existsSync);
}

async function listPermissionsOfMavenLibraries() {
  const buildFiles = await listAndroidFiles('build.gradle');
  const gradle = (await Promise.all(buildFiles.map((file) => readFile(file, 'utf8')))).join('\n');
  // These libraries come as dependencies of Gradle, so their manifests are in no folder that could
  // be read, and their permissions are listed by hand. Each key must still occur in some build
  // file, or the check stops before it relies on an outdated entry.
  return Object.entries(PERMISSIONS_OF_MAVEN_LIBRARIES).flatMap(([library, permissions]) => {
    assert(gradle.includes(library), `${library} was updated or removed: look up its permissions again`);
    return permissions;
  });
}

/**
 * The permissions of the app and its libraries, less those that the app blocks, as Android's build merges
 * them.
 */
async function mergePermissions(app: Manifest) {
  const files = await listAndroidFiles('src/main/AndroidManifest.xml');
  const manifests = [app, ...(await Promise.all(files.map(readAndroidManifestAsync)))];
  const entries = manifests.flatMap(({ manifest }) => manifest['uses-permission'] ?? []).map(({ $ }) => $);
  const names = new Set([
    ...entries.map((entry) => entry['android:name']),
    ...(await listPermissionsOfMavenLibraries()),
  ]);
  // Removal comes after all names are gathered, so the order of the manifests doesn't matter. If a
  // library asks for a permission that the app marks with `remove`, both entries share one name in
  // the set, and it goes.
  for (const entry of entries) if (entry['tools:node'] === 'remove') names.delete(entry['android:name']);
  return [...names].sort();
}

async function checkAndroidProject() {
  const local = await generateAndroidManifest('local');
  const application = getMainApplicationOrThrow(local).$;
  assert.equal(application['android:allowBackup'], 'false', 'The app must not travel into backups');
  assert.equal(application['android:usesCleartextTraffic'], 'true', 'A local build must reach the sandbox');

  // An entry of `queries` may hold no intents, and an intent no data, hence the empty fallbacks.
  // The schemes looked for below are a sample of those that `withLinkQueries` writes.
  const intents = local.manifest.queries.flatMap(({ intent }) => intent ?? []);
  const schemes = intents.flatMap(({ data }) => data?.map(({ $ }) => $['android:scheme']) ?? []);
  for (const scheme of ['https', 'tel', 'mailto', 'whatsapp']) {
    assert(schemes.includes(scheme), `Android would hide from the app who opens ${scheme} links`);
  }

  // The environment shapes the manifest, so production needs a project of its own. The comparison
  // below also passes when the cleartext attribute is absent.
  const production = await generateAndroidManifest('production');
  const shipped = getMainApplicationOrThrow(production);
  assert.notEqual(
    shipped.$['android:usesCleartextTraffic'],
    'true',
    'Only local builds may speak plain http',
  );
  // Equality fails both ways: when a library brings a permission that isn't listed, and when a
  // listed one is no longer asked for. The merged names are unique, so a permission listed under
  // two uses would fail as well.
  assert.deepEqual(await mergePermissions(production), Object.values(USED_PERMISSIONS).flat().sort());
  assert(
    shipped['meta-data']?.some(({ $ }) => $['android:value'] === MAP_KEY),
    'The map would crash the app without its key',
  );
}

/** Looks for the name of an export, since that outlives minifying. */
const holdsCatalogue = async (build: string) =>
  (await readScripts(build)).some((script) => script.includes('sampleGroups'));

async function checkWebApp() {
  const web = await exportApp('web', { env: { ENVIRONMENT: 'local' } });
  // This also proves that the search still works. If the export were renamed, the production
  // checks would find nothing and pass whatever the build held.
  assert(await holdsCatalogue(web), 'A local build has the catalogue');
  // The message rounds up so that a size just over the limit never reads as equal to it: against a
  // limit of 500, 500.2 is shown as 501.
  const size = await firstScriptSize(web);
  assert(
    size <= MAX_START_KB,
    `A start needs ${Math.ceil(size)} KB of script, more than ${MAX_START_KB}. ` +
      'Load with `import()` what the first screens can do without.',
  );
  return size;
}

async function checkProductionBuild(platform: 'web' | 'android') {
  const build = await exportApp(platform, { env: { ENVIRONMENT: 'production' } });
  assert(!(await holdsCatalogue(build)), `The production build for ${platform} holds the catalogue`);
}

async function main() {
  const size = await checkWebApp();
  console.log(`✓ The web app builds, and starts with ${Math.round(size)} KB of script`);
  await checkProductionBuild('web');
  await checkProductionBuild('android');
  console.log('✓ The production apps compile, without the catalogue');
  await checkAndroidProject();
  console.log('✓ The native Android project has its settings and permissions');
}

void main();
