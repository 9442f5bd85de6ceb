/*
 * Checks how windows share the screen and the keyboard: one at a time, focus inside while open,
 * and focus back on the opener afterwards. School settings and popups are changed before `signIn`,
 * so that the home finds them when it loads. Escape and the hardware back button are both tried as
 * ways out.
 */
import { samplePopups } from '../school-server/features/popups/seed.ts';

import { button, expect, hardwareBack, signIn, test } from './app.ts';

test('what the home has to say comes one after the other', async ({ page, school }) => {
  const [popup] = samplePopups();
  // The first view can be counted before the school says whether it may be had.
  school.school.popups.push({ ...popup!, title: 'Feria', show: { route: 'Home' }, impact: 2 });
  school.school.settings.time_popups = { to_open: 0, to_close: 60 };
  const check = '/es/api/v1/accounts/validate_change_password_web/';
  const release = school.holdNext('GET', check, { status: 200, body: { status: 1 } });
  await signIn(page);

  // Waiting for this answer gives the hidden check below its meaning. Before it arrives, the
  // notice would be absent anyway, and not because the announcement comes first.
  const late = page.waitForResponse((answer) => answer.url().includes(check));
  const announcement = page.getByRole('dialog', { name: 'Feria' });
  await expect(announcement).toBeVisible();
  release();
  await late;
  const notice = page.getByRole('dialog', { name: 'Aviso de seguridad' });
  await expect(notice).toBeHidden();
  await announcement.getByRole('button', { name: 'Cerrar' }).click();
  await expect(notice).toBeVisible();
  await expect(announcement).toBeHidden();

  // It has to be answered.
  await page.keyboard.press('Escape');
  await hardwareBack(page);
  // Focus still on this button shows that neither key closed the notice or moved the user out of
  // it.
  await expect(button(page, 'CERRAR SESIÓN')).toBeFocused();
});

test('the keyboard opens a window, moves into it and is back where it was', async ({ page }) => {
  await signIn(page);
  const opener = button(page, 'Cambiar Sede');
  const window = page.getByRole('dialog', { name: 'Seleccionar sede' });
  for (const close of [() => page.keyboard.press('Escape'), () => hardwareBack(page)]) {
    await opener.press('Enter');
    // Focus must have arrived inside before the window is closed, otherwise the return to the
    // opener could be seen without focus ever having left it.
    await expect(window.locator(':focus')).toBeVisible();
    await close();
    await expect(window).toBeHidden();
    await expect(opener).toBeFocused();
  }
});

test('Escape closes the window, and not the side menu below it', async ({ page, school }) => {
  // This template brings the side menu that the test needs.
  school.school.settings.home_template = '2';
  await signIn(page);
  await button(page, 'Abrir menú').click();
  const opener = button(page, 'Cambiar Campus');
  await opener.press('Enter');
  const window = page.getByRole('dialog', { name: 'Seleccionar Campus' });
  await expect(window.locator(':focus')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(window).toBeHidden();
  // The opener belongs to the menu, so its focus also shows that one Escape closed just the upper
  // layer.
  await expect(opener).toBeFocused();
});
