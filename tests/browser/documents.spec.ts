/*
 * Completes a passport item from two sources: the front comes from the camera, the back from a
 * chosen file. The checklist's count is read before and after, and the bytes that reached the
 * sandbox are then compared with what was sent.
 */
import { expect, test } from './journey';
import { uploadFile } from './steps';

test('a traveller photographs one page of a passport, picks the other, and finds the item completed', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { kabir } = sandbox.world.people;
  // Without `exact`, "Upload" would match every button name that contains it.
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  await app.openAs(kabir);
  await app.press('View all');
  await app.sees('2 of 11 completed');
  await app.press(button('Upload').first());

  await app.press('Upload Passport front');
  await app.press(button('Take a photo'));
  await app.press('Retake Photo');
  await app.press(button('Take a photo'));
  await app.press('Submit Photo');

  await app.press('Upload Passport back');
  await uploadFile(app, { name: 'Scan 2.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-') });
  await expect(page.getByText('Back of Passport')).toBeHidden();
  await app.sees('image_Passport back_Scan2.pdf');
  await app.press(button('Upload'));
  await app.sees('3 of 11 completed');

  const [front, back] = sandbox.world.uploads.of(kabir, 'kabir').map(({ bytes }) => Buffer.from(bytes));
  // Three bytes give six hex digits, enough to tell a JPEG without comparing the whole picture.
  expect(front?.toString('hex', 0, 3), 'how a JPEG begins').toBe('ffd8ff');
  expect(back?.toString()).toBe('%PDF-');
});
