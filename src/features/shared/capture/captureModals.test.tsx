/*
 * Runs both capture modals against a simulated camera, document picker and dialog. Each test sets
 * up the device, opens a modal, works it through its labelled buttons and then checks which of the
 * caller's handlers were called and with what.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, Linking, type AppStateStatus } from 'react-native';

import { pressButton } from '#tests/controls';
import { deviceCamera } from '#tests/device/camera';
import { shownDialogs } from '#tests/device/dialog';
import { offerDocument } from '#tests/device/documentPicker';

import { CameraCaptureModal } from './CameraCaptureModal';
import { DocumentCaptureModal } from './DocumentCaptureModal';

/**
 * This is 10 × 1024 × 1024, the limit in `DocumentCaptureModal`. A file of exactly this size still
 * passes.
 */
const LIMIT = 10_485_760;
const caller = {
  onCapture: jest.fn(),
  onClose: jest.fn(),
  onChange: jest.fn(),
  setUploadErr: jest.fn(),
  setUploadFiles: jest.fn(),
};

const openDocumentCamera = () =>
  render(
    <DocumentCaptureModal
      visible
      fileText="Passport front"
      passengerIndex={0}
      roomIndex={1}
      files={[]}
      {...caller}
    />,
  );

beforeEach(() => {
  // The camera and the handlers are shared by the tests, so settings and calls left by one would
  // show up in the next.
  deviceCamera.reset();
  Object.values(caller).forEach((handler) => handler.mockClear());
});

test('a photo is delivered before its review, once however often the shutter is pressed, and a retake follows it', async () => {
  openDocumentCamera();
  const shutter = await screen.findByLabelText('Take a photo');
  // Both presses come before the first photo is delivered, and `isBusy` in `useCamera` drops the
  // second. Otherwise the list below would hold three photos.
  fireEvent.press(shutter);
  fireEvent.press(shutter);
  await screen.findByText('Review Passport front');
  await pressButton('Retake Photo');
  await pressButton('Take a photo');
  expect(caller.onCapture.mock.calls).toEqual([
    ['file:///cache/Camera/photo1.jpg', 'image/jpeg'],
    ['file:///cache/Camera/photo2.jpg', 'image/jpeg'],
  ]);
  expect(caller.onClose).not.toHaveBeenCalled();
  // The photo was delivered when it was taken, so this button only closes the modal.
  await pressButton('Submit Photo');
  expect(caller.onClose).toHaveBeenCalled();
});

test.each(['Take a photo', 'Upload a file'])('"%s" refuses one byte more than 10 MB', async (button) => {
  deviceCamera.photoSize = LIMIT + 1;
  if (button === 'Upload a file') offerDocument('scan.pdf', { size: LIMIT + 1 });
  openDocumentCamera();
  await pressButton(button);
  // The size is checked before anything is handed over, so a refusal sets the error once and
  // closes the modal without a photo or a file.
  expect(caller.setUploadErr.mock.calls).toEqual([[true]]);
  expect(caller.onClose).toHaveBeenCalled();
  expect(caller.onCapture).not.toHaveBeenCalled();
  expect(caller.setUploadFiles).not.toHaveBeenCalled();
});

test('a picked file is named after side, passenger and room, also when the camera is refused', async () => {
  deviceCamera.isCameraAllowed = false;
  openDocumentCamera();
  // No document is on offer yet, so `pickFile` returns before it closes the modal, and the button
  // can be pressed again.
  await pressButton('Upload a file');
  expect(caller.onClose).not.toHaveBeenCalled();

  offerDocument('Scan 1-a.pdf', { size: LIMIT });
  await pressButton('Upload a file');
  // Spaces and hyphens are taken out of the picked name only, so the side keeps its space.
  // Passenger 0 counts as given and becomes P0.
  const picked = [expect.objectContaining({ name: 'image_Passport front_P0_R1Scan1a.pdf' })];
  // `setUploadFiles` gets a function, which is run here on an empty list, while `onChange` gets
  // the finished list made from `files`.
  expect(caller.setUploadFiles.mock.calls[0][0]([])).toEqual(picked);
  expect(caller.onChange).toHaveBeenCalledWith(picked);
});

test('who allows the microphone in the settings comes back to a running camera', async () => {
  let changeState: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  // Catches the listener for the app's state, so the test can play the return from the settings.
  jest.spyOn(AppState, 'addEventListener').mockImplementationOnce((_, listener) => {
    changeState = listener;
    return { remove: () => undefined };
  });
  deviceCamera.isMicrophoneAllowed = false;
  render(<CameraCaptureModal visible video {...caller} />);
  await screen.findByText('Allow Quilmora to record audio');

  // The press has to come first: `useCameraAccess` asks again only if the user left through this
  // button.
  await pressButton('Open setting');
  deviceCamera.isMicrophoneAllowed = true;
  changeState('active');
  await screen.findByLabelText('Start recording');
});

test('a video is saved and delivered when it ends, but not when it fails or the camera is closed', async () => {
  const { rerender } = render(<CameraCaptureModal visible video {...caller} />);
  await pressButton('Start recording');
  expect(screen.getByText(/^00:\d\d$/)).toBeOnTheScreen();
  await pressButton('Stop recording');

  await pressButton('Start recording');
  // A failed recording rejects, which shows a dialog and skips both the gallery and the caller.
  await act(async () => deviceCamera.recording?.fail(new Error('Disk full')));
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toMatch(/^Oops! Something went wrong .*Disk full/));

  await pressButton('Start recording');
  await act(async () => rerender(<CameraCaptureModal visible={false} video {...caller} />));
  expect(deviceCamera.recording).toBeUndefined();
  // Three recordings were started, but only the first was ended with the shutter, so it alone is
  // delivered and saved.
  expect(caller.onCapture.mock.calls).toEqual([['file:///cache/Camera/video1.mp4', 'video/mp4']]);
  expect(deviceCamera.gallery).toEqual(['file:///cache/Camera/video1.mp4']);
});
