const ITEMS = 2000;
const NEWS = '/es/api/v1/news/';
const MESSAGES = '/es/api/v1/chats/messages/';

const newsItem = (_, index) => ({
  id: 10_000 + index,
  title: `Noticia ${index}`,
  description: 'Lo que pasó esta semana en los salones y en el patio.',
  created_date: '2026-03-09T10:00:00',
  thumbnail: `/media/scenes/${index % 9}.svg`,
  comment_news: true,
  viewed: index > 3,
});

const pageOf = (results) => ({
  status: 200,
  body: { data: { results, count: results.length, pageCurrent: 1, hasNextPage: false } },
});

/** Scrolls the list around a text at three speeds and notes how long each frame took. */
async function scroll(text) {
  const scrolls = (element) =>
    element.textContent.includes(text) &&
    ['auto', 'scroll'].includes(getComputedStyle(element).overflowY);
  const list = [...document.querySelectorAll('div')].filter(scrolls).pop();
  const frames = [];
  let last = performance.now();
  for (const speed of [20, 60, 200]) {
    for (let step = 0; step < 300; step += 1) {
      list.scrollTop += speed;
      await new Promise(requestAnimationFrame);
      const now = performance.now();
      frames.push(now - last);
      last = now;
    }
  }
  return Math.max(...frames);
}

/** The longest frame, in milliseconds, until a text is drawn, or until some time has gone by. */
async function watchFrames(end) {
  let longest = 0;
  const start = performance.now();
  let last = start;
  const isOver = () =>
    typeof end === 'number' ? last - start > end : document.body.textContent.includes(end);
  while (!isOver()) {
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}

/** The longest frame, in milliseconds, while a signed-in user scrolls through a long news board. */
export async function newsFrame(page, school) {
  school.answerNext('GET', NEWS, pageOf(Array.from({ length: ITEMS }, newsItem)));
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await page.getByText('Noticia 0', { exact: true }).waitFor();
  // The pictures of the first screen are drawn by then.
  await page.waitForTimeout(1000);
  return page.evaluate(scroll, 'Noticia 0');
}

const ARRIVALS = 40;

/** The longest frames while a long conversation scrolls, and while new messages come into it. */
export async function chatFrames(page, school) {
  const [chat] = school.school.chats;
  const [{ profile: one }, { profile: other }] = school.school.accounts.filter(({ profile }) =>
    chat.members.some(({ id }) => id === profile.id),
  );
  const message = (_, index) => ({
    id: 100_000 + index,
    group_chat: chat.id,
    body: `Mensaje ${index}: mañana llevamos los libros a la biblioteca.`,
    document: index % 25 ? '' : `/media/scenes/${index % 9}.svg`,
    created_at: new Date(Date.now() - (2 * ITEMS - index) * 60_000).toISOString(),
    created_by: index % 3 ? one : other,
  });
  school.answerNext('GET', MESSAGES, pageOf(Array.from({ length: ITEMS }, message)));
  const detail = { route: 'chats.detail', group_id: chat.id };
  await page.evaluate(
    (payload) => dispatchEvent(new CustomEvent('push-opened', { detail: payload })),
    detail,
  );
  await page.getByText(`Mensaje ${ITEMS - 1}:`).waitFor();
  await page.waitForTimeout(1000);

  const arriving = page.evaluate(watchFrames, `Mensaje ${ITEMS + ARRIVALS - 1}:`);
  for (let index = ITEMS; index < ITEMS + ARRIVALS; index += 1) {
    school.sendFrame({ type: 'WS_INCOMMING_MESSAGE', data: message(undefined, index) });
    await page.waitForTimeout(75);
  }
  return {
    arriving: await arriving,
    scrolling: await page.evaluate(scroll, `Mensaje ${ITEMS + ARRIVALS - 1}:`),
  };
}

const PHOTOS = 1000;
const ALBUM = /^\/es\/api\/v2\/galleries\/album\/\d+\/media\/$/;

const photo = (_, index) => ({
  id: 200_000 + index,
  file: `/media/scenes/album-${index % 9}-${index % 5}.svg`,
  description: `Foto ${index}`,
  created_date: '2026-03-09T10:00:00',
});

/** The longest frames while a large album opens, and while the user scrolls through it. */
export async function albumFrames(page, school) {
  await page.getByRole('tab', { name: 'Inicio' }).click();
  await page
    .getByRole('button', { name: /^Galería/ })
    .first()
    .click();
  const album = page.getByRole('button', { name: /^Festival de danza/ });
  await album.waitFor();
  school.answerNext('GET', ALBUM, pageOf(Array.from({ length: PHOTOS }, photo)));
  await page.waitForTimeout(1000);
  const opening = page.evaluate(watchFrames, 2000);
  await album.click();
  return { opening: await opening, scrolling: await page.evaluate(scroll, 'Doce grupos bailaron') };
}

const MIXED = 500;
const TIMELINE = /^\/es\/api\/v1\/timeline\/\d+\/news\/$/;
const MODELS = ['news', 'event', 'album', 'coffeeshop'];

const mixedItem = (_, index) => ({
  ...newsItem(_, index),
  model: MODELS[index % MODELS.length],
  name: `Álbum ${index}`,
  cover_image: `/media/scenes/${index % 9}.svg`,
  image: `/media/scenes/${index % 7}.svg`,
  date: '2026-03-09',
  start_time: '08:00:00',
});

/** The longest frame while the user scrolls through a home that mixes all kinds of publications. */
export async function timelineFrame(page, school) {
  school.school.settings.home_template = '3';
  // The first page is the usual one; the second one begins the mixed list.
  school.answerNext('GET', TIMELINE, {});
  school.answerNext('GET', TIMELINE, pageOf(Array.from({ length: MIXED }, mixedItem)));
  await page.reload();
  await page.getByText('Mi Estado').waitFor();
  await page.waitForTimeout(6000);
  return page.evaluate(scroll, 'Mi Estado');
}
