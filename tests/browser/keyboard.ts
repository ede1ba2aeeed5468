import { expect, type Locator, type Page } from '@playwright/test';

const ARRIVAL = { timeout: 90_000 };

/** Someone without a mouse or a finger. Each control is looked for with the Tab key, and must come into focus. */
export function useKeyboardOf(page: Page) {
  const hasFocus = (control: Locator) =>
    control.evaluateAll((elements) => elements.some((element) => element === document.activeElement));

  async function goTo(control: Locator) {
    await expect(async () => {
      for (let tab = 0; tab < 20 && !(await hasFocus(control)); tab++) await page.keyboard.press('Tab');
      expect(await hasFocus(control), String(control)).toBe(true);
    }).toPass({ ...ARRIVAL, intervals: [0] });
  }

  return {
    goTo,
    async press(control: Locator, key = 'Enter') {
      await goTo(control);
      await page.keyboard.press(key);
    },
    async enter(control: Locator, text: string) {
      await goTo(control);
      await page.keyboard.type(text);
    },
  };
}
