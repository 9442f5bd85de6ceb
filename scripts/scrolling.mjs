const ITEMS = 2000;
const PAGE = '/es/api/v1/news/';

const item = (_, index) => ({
  id: 10_000 + index,
  title: `Noticia ${index}`,
  description: 'Lo que pasó esta semana en los salones y en el patio.',
  created_date: '2026-03-09T10:00:00',
  thumbnail: `/media/scenes/${index % 9}.svg`,
  comment_news: true,
  viewed: index > 3,
});

/** Scrolls the list around the first item at three speeds and notes how long each frame took. */
async function scroll() {
  const scrolls = (element) =>
    element.textContent.includes('Noticia 0') &&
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

/** The longest frame, in milliseconds, while a signed-in user scrolls through a long news board. */
export async function longestFrame(page, school) {
  const results = Array.from({ length: ITEMS }, item);
  const data = { results, count: ITEMS, pageCurrent: 1, hasNextPage: false };
  school.answerNext('GET', PAGE, { status: 200, body: { data } });
  await page.getByRole('tab', { name: 'Noticias' }).click();
  await page.getByText('Noticia 0', { exact: true }).waitFor();
  // The pictures of the first screen are drawn by then.
  await page.waitForTimeout(1000);
  return page.evaluate(scroll);
}
