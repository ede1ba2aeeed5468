/*
 * Replaces the app state's listeners with a set of its own, through which a test sends the app to
 * the background and back.
 */
import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();

jest.spyOn(AppState, 'addEventListener').mockImplementation((_, tell) => {
  const listener = tell as (state: AppStateStatus) => void;
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) } as ReturnType<typeof AppState.addEventListener>;
});

/**
 * Goes through a copy, so listeners may come or go while they are being told.
 */
const tell = (state: AppStateStatus) =>
  act(async () => [...listeners].forEach((listener) => listener(state)));

/** The traveller goes to another app, or puts the phone away. */
export const leaveApp = () => tell('background');

export const returnToApp = () => tell('active');
