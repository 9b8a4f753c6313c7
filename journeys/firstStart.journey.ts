import { journey } from './support/journey';

journey('A first visitor reads the app in both languages', async ({ page, step, photograph }) => {
  await step('reads English', async () => {
    await page.getByRole('heading', { name: 'Your insurance in one app' }).waitFor();
    await page.getByText('Mon-Fri 9-17').waitFor();
    await photograph('first start en');
  });
  await step('chooses French', async () => {
    await page.getByRole('button', { name: 'French' }).click();
    await page.getByRole('button', { name: 'Français' }).waitFor();
    await photograph('first start fr');
  });
  await step('finds French again after a restart', async () => {
    await page.waitForTimeout(600);
    await page.reload();
    await page.getByRole('button', { name: 'Français' }).waitFor();
  });
});

journey(
  'What the phone remembers can be unreadable',
  async ({ page, step }) => {
    await step('starts afresh', () => page.getByRole('button', { name: 'English' }).waitFor());
  },
  { saved: 'not a state' as unknown as Record<string, unknown> },
);
