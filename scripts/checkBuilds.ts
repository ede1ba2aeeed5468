import assert from 'node:assert/strict';
import { cp, symlink } from 'node:fs/promises';
import path from 'node:path';

import { AndroidConfig } from 'expo/config-plugins';

import { createScratchFolder } from './tools/createScratchFolder';
import { expo, PROJECT } from './tools/expo';
import { exportApp } from './tools/exportApp';

const { getMainApplicationOrThrow, readAndroidManifestAsync } = AndroidConfig.Manifest;

/** Generates the native project in a copy, since it would otherwise lie in the checkout. */
async function generateAndroidManifest(environment: string) {
  const project = createScratchFolder();
  const isSource = (file: string) =>
    !/^(node_modules|android|dist|\.git|\.expo)$/.test(path.relative(PROJECT, file));
  await cp(PROJECT, project, { recursive: true, filter: isSource });
  await symlink(path.join(PROJECT, 'node_modules'), path.join(project, 'node_modules'));

  await expo(['prebuild', '--platform', 'android', '--no-install'], {
    project,
    env: { ENVIRONMENT: environment },
  });
  return readAndroidManifestAsync(path.join(project, 'android/app/src/main/AndroidManifest.xml'));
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

  const production = getMainApplicationOrThrow(await generateAndroidManifest('production')).$;
  assert.notEqual(
    production['android:usesCleartextTraffic'],
    'true',
    'Only local builds may speak plain http',
  );
}

async function main() {
  await exportApp('web');
  console.log('✓ The web app builds');
  await exportApp('android');
  console.log('✓ The Android app compiles');
  await checkAndroidProject();
  console.log('✓ The native Android project has its settings');
}

void main();
