/*
 * Checks what a teacher sees when rights are missing: a notification leads no further than the
 * profile, and modules without a permitted part say that there is nothing. The rights are cut in
 * the server's accounts before the sign-in, so the app starts with them.
 */
import type { Page } from '@playwright/test';

import type { SchoolServer } from '../school-server/records.ts';

import { button, expect, openLastModule, openPush, signIn, test } from './app.ts';

/** Signs the teacher in with no other rights than these. */
async function signInWith(page: Page, { school }: SchoolServer, ...codenames: string[]) {
  const { profile } = school.accounts.find((one) => one.profile.username === 'profesor')!;
  // Rights come from roles as well as from the user, so both have to be replaced. Without
  // codenames the teacher has none.
  for (const { roles } of profile.member) for (const role of roles) role.permissions = [];
  profile.user_permissions = codenames.map((codename) => ({ codename }));
  await signIn(page, 'profesor');
}

test('a notification opens no part of the profile that the user has no right to', async ({
  page,
  school,
}) => {
  await signInWith(page, school);
  await openPush(page, { route: 'Awards', id: 7001 });
  await button(page, 'Volver').last().click();
  await expect(page.getByRole('tab', { name: 'Mi perfil' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(page.getByText('profesor@colegio.example')).toBeVisible();
});

const EMPTY: Record<string, [module: RegExp, ...steps: string[]]> = {
  'the health report': [/^Trámites/, 'Reporte de salud', 'Encuesta', 'Siguiente', 'Si'],
  'the daily reports': [/^Reportes diarios/],
  'the ways to give an award': [/^Reconocimientos/, 'Lectura', 'Otorgar Reconocimiento'],
};

// Declares one test per entry: the pattern opens the module, then the buttons are pressed in the
// order given.
for (const [what, [module, ...steps]] of Object.entries(EMPTY))
  test(`who has no right to any part of ${what} reads that there is nothing`, async ({
    page,
    school,
  }) => {
    await signInWith(page, school, 'can_see_reports');
    await openLastModule(page, module);
    for (const step of steps) await button(page, step).click();
    await expect(page.getByText('No hay contenido disponible')).toBeVisible();
  });
