import {expect} from '@playwright/test';
import {dialogSettings} from '../src/dialogs/frame/dialogSettings';
import {test} from './app';

/**
 * Returns the labels of a dialog's controls that aren't fully visible, or "the dialog" if it has closed. Ignores
 * controls in a part that visibly scrolls, but never the last button, with which the user continues.
 */
async function outOfSight(dialog: Element) {
  if (!dialog.isConnected) return ['the dialog'];
  const controls = [...dialog.querySelectorAll<HTMLElement>('button, a, [role=button], [role=link], [role=radio]')];
  // Excludes the backdrop, which closes some dialogs, and pages that aren't shown yet.
  const reached = controls.filter(
    (control) => (control.tabIndex >= 0 || control.ariaDisabled) && !control.closest('[inert]'),
  );
  const last = reached.findLast(({role}) => role !== 'radio');
  const scrolled = [...dialog.querySelectorAll('[data-testid=more-below]')].map((edge) => edge.parentElement);
  const mayHide = (control: Element) => control !== last && scrolled.some((part) => part?.contains(control));
  const seen = await new Promise<IntersectionObserverEntry[]>((resolve) => {
    if (!reached.length) resolve([]);
    const observer = new IntersectionObserver((entries) => {
      observer.disconnect();
      resolve(entries);
    });
    for (const control of reached) observer.observe(control);
  });
  return seen
    .filter(({boundingClientRect: whole, intersectionRect: part}) => part.height < whole.height - 1)
    .filter(({target}) => !mayHide(target))
    .map(({target}) => target.ariaLabel || target.textContent);
}

/** Lets a test continue after a failure, so that it reports all dialogs with hidden buttons. */
const expectSoftly = expect.configure({soft: true, timeout: 20_000});

for (const [device, width, height] of [
  ['a small phone', 375, 667],
  ['a tablet, where everything is twice as large', 768, 1024],
] as const)
  test(`keeps the buttons of every dialog visible on ${device}`, async ({page}) => {
    await page.setViewportSize({width, height});
    await page.clock.install();
    await page.goto('http://localhost:8086/?page=dialogs');
    await page.getByRole('button').first().waitFor();
    const samples = await page.getByRole('button').elementHandles();
    const names: string[] = [];
    for (const sample of samples) {
      const name = (await sample.textContent()) ?? '';
      await sample.dispatchEvent('click');
      // Skips the longest delay before a dialog opens, and then runs the opening animation.
      await page.clock.fastForward(500);
      await page.clock.runFor(400);
      const dialog = (await page.locator('[aria-modal=true]').last().elementHandle())!;
      // Repeats the check, as scrolling parts are only marked once their size has been measured.
      await expectSoftly.poll(() => dialog.evaluate(outOfSight), `hidden buttons of ${name}`).toEqual([]);
      names.push(name);
    }
    const unseen = Object.keys(dialogSettings).filter((dialog) => !names.some((name) => name.startsWith(dialog)));
    expect(unseen, 'dialogs without a sample').toEqual([]);
  });

test("doesn't shrink an enlarged image on two quick swipes", async ({page}) => {
  await page.goto('http://localhost:8086/?page=dialogs');
  await page.getByRole('button', {name: 'ModalPreview'}).click();
  const picture = page.locator('[aria-modal=true] img');
  const width = async () => Math.round((await picture.boundingBox())?.width ?? 0);
  const initialWidth = await width();
  await picture.dblclick();
  await expect.poll(width).toBeGreaterThan(2 * initialWidth);
  const enlargedWidth = await width();
  for (const x of [250, 250]) {
    await page.mouse.move(x, 300);
    await page.mouse.down();
    await page.mouse.move(x - 100, 300, {steps: 4});
    await page.mouse.up();
  }
  await page.waitForTimeout(500);
  expect(await width()).toBe(enlargedWidth);
});
