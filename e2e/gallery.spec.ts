import { button, expect, hardwareBack, signIn, test } from './app.ts';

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
});
