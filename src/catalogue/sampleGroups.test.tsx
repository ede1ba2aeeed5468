import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ReactTestRendererNode } from 'react-test-renderer';

import { sampleGroups } from './sampleGroups';

const samples = Object.values(sampleGroups)
  .flatMap((components) => Object.entries(components))
  .flatMap(([component, titles]) =>
    Object.entries(titles).map(([title, Sample]) => ({ component, title, Sample })),
  );

const phone = {
  frame: { x: 0, y: 0, width: 320, height: 640 },
  insets: { top: 24, right: 0, bottom: 16, left: 0 },
};

/** Texts outside a text element, such as the 0 of a failed condition. A phone crashes on them. */
function findBareTexts(drawn: ReactTestRendererNode | ReactTestRendererNode[] | null): string[] {
  if (Array.isArray(drawn)) return drawn.flatMap(findBareTexts);
  if (drawn === null) return [];
  if (typeof drawn === 'string') return [drawn];
  return drawn.type === 'Text' ? [] : findBareTexts(drawn.children);
}

it.each(samples)(
  '$component: "$title" can be drawn on a phone, and every control has a name',
  async ({ Sample }) => {
    render(
      <SafeAreaProvider initialMetrics={phone}>
        <Sample />
      </SafeAreaProvider>,
    );
    // What a sample loads comes a moment later.
    await act(() => new Promise(setImmediate));
    expect(findBareTexts(screen.toJSON())).toEqual([]);

    for (const role of ['button', 'link', 'checkbox', 'radio', 'switch', 'tab'] as const) {
      screen.queryAllByRole(role).forEach((control) => expect(control).toHaveAccessibleName());
    }
  },
);
