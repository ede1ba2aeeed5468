import { expect, type Locator, type Page } from '@playwright/test';

/** Someone without a mouse or a finger. Each control is looked for with the Tab key, and must come into focus. */
export function useKeyboardOf(page: Page) {
  const hasFocus = (control: Locator) =>
    control.evaluateAll((elements) => elements.some((element) => element === document.activeElement));

  async function goTo(control: Locator, key = 'Tab') {
    await expect(async () => {
      for (let tab = 0; tab < 20 && !(await hasFocus(control)); tab++) await page.keyboard.press(key);
      expect(await hasFocus(control), `${control} has the focus`).toBe(true);
    }).toPass({ timeout: 90_000, intervals: [0] });
  }

  return {
    goTo,
    async press(control: Locator, key = 'Enter') {
      await goTo(control);
      await page.keyboard.press(key);
    },
    /** For the buttons below a long page: from its top they are the nearest ones backwards. */
    async pressLast(control: Locator) {
      await goTo(control, 'Shift+Tab');
      await page.keyboard.press('Enter');
    },
    async enter(control: Locator, text: string) {
      await goTo(control);
      await page.keyboard.type(text);
    },
  };
}
