import { journey, type Customer } from './support/journey';

const openKit = ({ step, openLink, see }: Customer) =>
  step('open the kit', async () => {
    await openLink('/kit');
    await see(/^Kit$/);
  });

/** A phone's height of the page at a time, so that a change of any component shows in its picture. */
journey('Developers look up every component', async (developer) => {
  await openKit(developer);
  // Handles, because the calendar adds headings as it renders more months.
  const headings = await developer.page.getByRole('heading', { level: 2 }).elementHandles();
  for (const heading of headings) {
    await heading.evaluate((element: Element) => element.scrollIntoView());
    await developer.photograph(`kit ${await heading.textContent()}`);
  }
});

journey('Developers try the components', async (developer) => {
  const { page, step, photograph, press } = developer;
  await openKit(developer);

  await step('open a section', async () => {
    await page.getByRole('button', { name: 'See Reference Notes' }).first().click();
    await press('Hide Reference Notes');
  });
  await step('read a password', async () => {
    await press('Show Password');
    await press('Hide Password');
  });
  await step('see a wrong value marked once they leave the field', async () => {
    const field = page.getByLabel('With a mark once it is left');
    await field.fill('hello@');
    await field.blur();
    await photograph('kit wrong value');
    await page.locator('[aria-invalid=true]').and(field).waitFor();
  });
  await step('narrow a list by typing what would be a pattern', async () => {
    await page.getByLabel('Type to search').first().fill('(f');
    await press('Bulldog (French)');
    await page.locator('input[value="Bulldog (French)"]').waitFor();
  });
  await step('switch tabs', async () => {
    await page.getByRole('tab', { name: 'Ce qui n’est pas couvert' }).click();
    await page.getByText('Right', { exact: true }).waitFor();
  });
  await step('pick a date and close the sheet', async () => {
    await press('Pick a date');
    const date = page.getByLabel('Date', { exact: true });
    await date.fill('1990-03-15');
    await page.getByRole('button', { name: 'Mar 15, 1990' }).waitFor();
    await photograph('kit date picker');
    await page.getByText('Close', { exact: true }).click();
    await date.waitFor({ state: 'detached' });
  });
  await step('read a message and close it', async () => {
    await press('danger');
    const message = page.getByRole('alert').filter({ has: page.getByRole('button') });
    await page.waitForTimeout(1000); // it slides in
    await photograph('kit toast');
    await message.getByRole('button', { name: 'Close' }).click();
    await message.waitFor({ state: 'detached' });
  });
  await step('wait inside a flow, over a popup, and go back layer by layer', async () => {
    await press('Open a flow');
    const flow = page.getByRole('dialog', { name: 'Velko' });
    const goBack = async () => {
      // One that follows another press of back too soon does nothing. The kit always shows something that loads.
      await page.waitForTimeout(600);
      await page.keyboard.press('Escape');
    };
    await press('Open the modal host');
    await press('Submit above the flow');
    const overlay = flow.getByRole('progressbar', { name: 'Loading…' });
    await overlay.waitFor();
    await page.keyboard.press('Escape');
    await overlay.waitFor({ state: 'detached' });
    await flow.getByText('Submit above the flow').waitFor();
    await goBack();
    await flow.getByText('Submit above the flow').waitFor({ state: 'detached' });
    await goBack();
    await flow.waitFor({ state: 'detached' });
  });
});
