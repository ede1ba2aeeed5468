/*
 * Flattens the catalogue's groups, components and titles into one test per sample. Each test draws
 * its sample inside fixed phone metrics, waits for late loading, then checks the log, the drawn
 * tree and the names of controls. The mocked log is shared by all tests, so it is cleared after
 * each one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ReactTestRendererNode } from 'react-test-renderer';

import { logError } from '#/foundation/logging/logError';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { rootStore } from '#/stores/rootStore';

import { sampleGroups } from './sampleGroups';

// Screens and widgets catch their own failures, and only the log tells of them.
jest.mock('#/foundation/logging/logError');
// Without this, a failure logged by one sample would also fail the samples after it.
afterEach(() => jest.mocked(logError).mockClear());
updateStoreService(rootStore);

const samples = Object.values(sampleGroups)
  .flatMap((components) => Object.entries(components))
  .flatMap(([component, titles]) =>
    Object.entries(titles).map(([title, Sample]) => ({ component, title, Sample })),
  );

/**
 * SafeAreaProvider holds back its children until it knows the insets, and no native side measures
 * them here.
 */
const phone = {
  frame: { x: 0, y: 0, width: 320, height: 640 },
  insets: { top: 24, right: 0, bottom: 16, left: 0 },
};

/**
 * What remains in the tree when a sample draws null.
 */
const nothing = expect.objectContaining({ type: 'RNCSafeAreaProvider', children: null });

/** Texts outside a text element, such as the 0 of a failed condition. A phone crashes on them. */
function findBareTexts(drawn: ReactTestRendererNode | ReactTestRendererNode[] | null): string[] {
  if (Array.isArray(drawn)) return drawn.flatMap(findBareTexts);
  if (drawn === null) return [];
  if (typeof drawn === 'string') return [drawn];
  // Strings below a Text are fine, so the search stops there; a View with children ['0'] gives
  // ['0'].
  return drawn.type === 'Text' ? [] : findBareTexts(drawn.children);
}

it.each(samples)(
  '$component: "$title" can be drawn on a phone, and every control has a name',
  async ({ title, Sample }) => {
    render(
      <SafeAreaProvider initialMetrics={phone}>
        <Sample />
      </SafeAreaProvider>,
    );
    // What a sample loads comes a moment later.
    await act(() => new Promise(setImmediate));
    // Object() turns undefined or a primitive into an object, on which "in" doesn't throw. Log
    // calls without errorInfo are let through.
    const failures = jest.mocked(logError).mock.calls.filter(([, details]) => 'errorInfo' in Object(details));
    expect(failures).toEqual([]);
    // Only samples titled 'None' may draw nothing.
    if (title !== 'None') expect(screen.toJSON()).not.toEqual(nothing);
    expect(findBareTexts(screen.toJSON())).toEqual([]);

    for (const role of ['button', 'link', 'checkbox', 'radio', 'switch', 'tab'] as const) {
      screen.queryAllByRole(role).forEach((control) => expect(control).toHaveAccessibleName());
    }
  },
);
