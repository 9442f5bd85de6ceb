// Builds the app's icon font from src/assets/icons: node scripts/icon-font.mjs
import { copyFile, mkdtemp, readdir, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

import svgtofont from 'svgtofont';

const FAMILY = 'icomoon';
/**
 * Glyphs are numbered from here, in Unicode's private use area, so none takes the place of a real
 * character: 'clipboard-list' gets 0xe900 and 'awards' 0xe901.
 */
const FIRST_CODE_POINT = 0xe900;

// The place in this list is the glyph's code point, and schools' menus rely on the names:
// append new icons, never reorder or remove one.
const ICONS = [
  'clipboard-list',
  'awards',
  'circular',
  'close',
  'coffee-shop',
  'content',
  'dotdotdot',
  'email',
  'events',
  'facebook',
  'gallery',
  'instagram',
  'left-arrow',
  'location',
  'menu',
  'news',
  'notes',
  'search',
  'home',
  'profile',
  'chat',
  'bell',
  'calendar',
  'bus',
  'poll',
  'vote',
  'book',
  'grades',
  'payment',
  'reservation',
  'link',
  'star',
  'health',
  'certificate',
  'complaint',
  'birthday',
  'store',
  'share',
  'user-check',
  'directory',
];

/**
 * Further names for listed icons. They go into the map alone, so 'assistance' shares 0xe900 and
 * needs no drawing.
 */
const SECOND_NAMES = { assistance: 'clipboard-list' };

const assets = fileURLToPath(new URL('../src/assets/', import.meta.url));
const drawings = path.join(assets, 'icons');
const fonts = path.join(assets, 'fonts');

const codePoints = Object.fromEntries(ICONS.map((name, i) => [name, FIRST_CODE_POINT + i]));

const drawn = (await readdir(drawings))
  .filter((file) => file.endsWith('.svg'))
  .map((file) => path.basename(file, '.svg'));
/**
 * Both directions are checked before anything is built: a listed name without a drawing would
 * leave a code point with no glyph, and for an unlisted drawing `String.fromCodePoint` would
 * throw.
 */
const missing = ICONS.filter((name) => !drawn.includes(name));
const unlisted = drawn.filter((name) => !(name in codePoints));
if (missing.length || unlisted.length) {
  throw new Error(
    `Icons without a drawing: ${missing.join(', ') || 'none'}; ` +
      `drawings missing from the list: ${unlisted.join(', ') || 'none'}`,
  );
}

/**
 * The generator writes here, and only the TTF is copied out; the folder is removed even when the
 * build fails.
 */
const work = await mkdtemp(path.join(tmpdir(), 'icon-font-'));
try {
  await svgtofont({
    src: drawings,
    dist: work,
    fontName: FAMILY,
    config: { cwd: work },
    css: false,
    log: false,
    excludeFormat: ['eot', 'woff', 'woff2', 'symbol.svg'],
    // The code point comes from the list, so the order in which the folder is read has no
    // influence.
    getIconUnicode: (name) => [String.fromCodePoint(codePoints[name]), FIRST_CODE_POINT],
    svgicons2svgfont: { fontHeight: 1024, descent: 64, normalize: false },
    // A fixed time stamp keeps the file the same as long as the drawings are.
    svg2ttf: {
      ts: 0,
      copyright: 'Comunidad escolar',
      description: 'Icons of the school community app',
      url: ' ',
    },
  });
  await copyFile(path.join(work, `${FAMILY}.ttf`), path.join(fonts, `${FAMILY}.ttf`));
} finally {
  await rm(work, { recursive: true, force: true });
}

const glyphMap = { ...codePoints };
for (const [name, original] of Object.entries(SECOND_NAMES)) {
  glyphMap[name] = codePoints[original];
}
// Written after the font is copied, so a failed build leaves the earlier map alone.
await writeFile(path.join(fonts, `${FAMILY}.json`), `${JSON.stringify(glyphMap, null, 2)}\n`);
console.log(`${ICONS.length} icons written to ${path.relative(process.cwd(), fonts)}`);
