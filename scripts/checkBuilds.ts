import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { cp, readFile, symlink } from 'node:fs/promises';
import path from 'node:path';

import { AndroidConfig } from 'expo/config-plugins';

import { createScratchFolder } from './tools/createScratchFolder';
import { expo, PROJECT } from './tools/expo';
import { exportApp } from './tools/exportApp';
import { firstScriptSize, MAX_START_KB } from './tools/firstScriptSize';
import { readScripts } from './tools/readScripts';

const { getMainApplicationOrThrow, readAndroidManifestAsync } = AndroidConfig.Manifest;

type Manifest = AndroidConfig.Manifest.AndroidManifest;

/** All that the app asks for. A package that brings one more must be set up otherwise, or have it blocked. */
const PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'POST_NOTIFICATIONS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'RECEIVE_BOOT_COMPLETED',
  'RECORD_AUDIO',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
];

const MAP_KEY = 'key-of-this-check';

/** Generates the native project in a copy, since it would otherwise lie in the checkout. */
async function generateAndroidManifest(environment: string) {
  const project = createScratchFolder();
  const isSource = (file: string) =>
    !/^(node_modules|android|dist|\.git|\.expo)$/.test(path.relative(PROJECT, file));
  await cp(PROJECT, project, { recursive: true, filter: isSource });
  await symlink(path.join(PROJECT, 'node_modules'), path.join(project, 'node_modules'));

  await expo(['prebuild', '--platform', 'android', '--no-install'], {
    project,
    env: { ENVIRONMENT: environment, EXPO_PUBLIC_MAP_KEY: MAP_KEY },
  });
  return readAndroidManifestAsync(path.join(project, 'android/app/src/main/AndroidManifest.xml'));
}

async function readManifestsOfPackages() {
  const { dependencies } = JSON.parse(await readFile(path.join(PROJECT, 'package.json'), 'utf8'));
  const files = Object.keys(dependencies).map((name) =>
    path.join(PROJECT, 'node_modules', name, 'android/src/main/AndroidManifest.xml'),
  );
  return Promise.all(files.filter(existsSync).map(readAndroidManifestAsync));
}

/** Those of the app and of its packages, less those that it blocks, as Android's build merges them. */
async function mergePermissions(app: Manifest) {
  const manifests = [app, ...(await readManifestsOfPackages())];
  const entries = manifests.flatMap(({ manifest }) => manifest['uses-permission'] ?? []).map(({ $ }) => $);
  const names = new Set(entries.map((entry) => entry['android:name']));
  for (const entry of entries) if (entry['tools:node'] === 'remove') names.delete(entry['android:name']);
  return [...names].map((name) => name.replace('android.permission.', '')).sort();
}

async function checkAndroidProject() {
  const local = await generateAndroidManifest('local');
  const application = getMainApplicationOrThrow(local).$;
  assert.equal(application['android:allowBackup'], 'false', 'The app must not travel into backups');
  assert.equal(application['android:usesCleartextTraffic'], 'true', 'A local build must reach the sandbox');

  const intents = local.manifest.queries.flatMap(({ intent }) => intent ?? []);
  const schemes = intents.flatMap(({ data }) => data?.map(({ $ }) => $['android:scheme']) ?? []);
  for (const scheme of ['https', 'tel', 'mailto', 'whatsapp']) {
    assert(schemes.includes(scheme), `Android would hide from the app who opens ${scheme} links`);
  }

  const production = await generateAndroidManifest('production');
  const shipped = getMainApplicationOrThrow(production);
  assert.notEqual(
    shipped.$['android:usesCleartextTraffic'],
    'true',
    'Only local builds may speak plain http',
  );
  assert.deepEqual(await mergePermissions(production), PERMISSIONS);
  assert(
    shipped['meta-data']?.some(({ $ }) => $['android:value'] === MAP_KEY),
    'The map would crash the app without its key',
  );
}

/** The name of an export outlives minifying. */
const holdsCatalogue = async (build: string) =>
  (await readScripts(build)).some((script) => script.includes('sampleGroups'));

async function checkWebApp() {
  const web = await exportApp('web', { env: { ENVIRONMENT: 'local' } });
  assert(await holdsCatalogue(web), 'A local build has the catalogue');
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
