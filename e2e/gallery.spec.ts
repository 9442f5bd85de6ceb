import { asked, button, closeAlert, expect, hardwareBack, signIn, test } from './app.ts';

const ALBUMS = '/es/api/v2/galleries/album/';

test('a parent looks through the albums and at the photos of her children', async ({
  page,
  school,
}) => {
  await signIn(page);
  school.answerNext('GET', ALBUMS, { status: 200, body: '<html>Volvemos pronto</html>' });
  await button(page, /^Galería/)
    .first()
    .click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Reintentar').click();
  const newest = page.getByRole('button', { name: /^Festival de danza/ });
  await expect(newest).toBeVisible();
  await expect(button(page, 'Crear álbum')).toBeHidden();

  const heart = page.getByRole('switch', { name: 'Me gusta' }).first();
  school.answerNext('POST', `${ALBUMS}6001/like/`, { status: 500, body: {} });
  await heart.click();
  await closeAlert(page, 'Ha ocurrido un error');
  await expect(heart).not.toBeChecked();
  await heart.click();
  await expect(heart).toBeChecked();
  const bookmark = page.getByRole('switch', { name: 'Destacar' }).first();
  await bookmark.click();
  await expect(bookmark).toBeChecked();

  await button(page, 'Cargar más').click();
  await expect(page.getByText('Primer día de clases')).toBeVisible();

  for (const view of ['MIS FOTOS', 'ÁLBUMES', 'MIS FOTOS']) {
    await button(page, view === 'ÁLBUMES' ? 'MIS FOTOS' : 'ÁLBUMES').click();
    await page.getByRole('menuitem', { name: view }).click();
  }
  await expect(button(page, /^Ver foto/).first()).toBeVisible();
  expect(school.requests.filter(asked('/galleries/media/'))).toHaveLength(1);
  await hardwareBack(page);
  await expect(page.getByText('Sede: Sede Norte')).toBeVisible();
});

test('a list of photos is swiped through, marked and tidied up', async ({ page, school }) => {
  const mother = school.school.accounts.find(({ profile }) => profile.username === 'mama')!;
  const roles = mother.profile.member.flatMap((place) => place.roles);
  roles.forEach(({ permissions }) => permissions.push({ codename: 'delete_media' }));
  const [first, second] = school.school.albumMedia.filter(({ tags }) =>
    tags.some(({ tagged }) => mother.profile.childrens.some(({ id }) => id === tagged)),
  );
  first!.description = 'La cumbia';
  second!.description = 'El bambuco';

  await signIn(page);
  await button(page, /^Galería/)
    .first()
    .click();
  await button(page, 'ÁLBUMES').click();
  await page.getByRole('menuitem', { name: 'MIS FOTOS' }).click();
  await button(page, 'Ver foto: La cumbia').click();
  await expect(page.getByText('La cumbia')).toBeVisible();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(400, 0);
  await expect(page.getByText('El bambuco')).toBeVisible();
  const bookmark = page.getByRole('switch', { name: 'Destacar' });
  await bookmark.click();
  await expect(bookmark).toBeChecked();

  const path = `/es/api/v1/galleries/media/${second!.id}/`;
  school.answerNext('DELETE', path, { status: 403, body: {} });
  await button(page, 'Eliminar').click();
  await button(page, 'OK').click();
  await closeAlert(page, 'Ha ocurrido un error');
  await button(page, 'Eliminar').click();
  await button(page, 'OK').click();
  await expect(button(page, 'Ver foto: La cumbia')).toBeVisible();
  await expect(button(page, 'Ver foto: El bambuco')).toBeHidden();
});

test('the video of a news item plays, and both ways back lead to the news item', async ({
  page,
  school,
}) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await page.getByText('El recreo en movimiento').click();
  for (const goBack of [() => button(page, 'Volver').last().click(), () => hardwareBack(page)]) {
    school.answerNext('GET', '/media/videos/patio.mp4', { status: 503, body: {} });
    await button(page, 'Reproducir video').click();
    await button(page, 'Reintentar').click();
    const video = page.locator('video');
    await expect.poll(() => video.evaluate((one: HTMLVideoElement) => one.currentTime)).not.toBe(0);
    await goBack();
    await expect(video).toBeHidden();
    await expect(page.getByRole('heading', { name: 'El recreo en movimiento' })).toBeVisible();
  }
  // The albums lay under the video, but nobody has seen them.
  expect(school.requests.filter(asked(ALBUMS))).toEqual([]);
});
