import { expect, test } from './journey';

test('the app opens with its first screen', async ({ app }) => {
  await app.open();
  await expect(app.page.getByAltText('Quilmora').or(app.page.getByText(/\w/).first())).toBeVisible();
});
