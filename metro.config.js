const { createHash } = require('node:crypto');
const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const school = process.env.SCHOOL ?? 'dorvalequillon';
const record = path.join(__dirname, 'schools', `${school}.json`);

const config = getDefaultConfig(__dirname);

// The build's school record is the only one that goes into the bundle.
config.resolver.resolveRequest = (context, name, platform) =>
  name === '@school'
    ? { type: 'sourceFile', filePath: record }
    : context.resolveRequest(context, name, platform);

// A module's code runs when it is first used, so the app starts with little of it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Build settings are written into the code, so a bundle made with others is of no use.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

/**
 * What several screens share lies in one file of the web build, which a visitor's browser would load
 * before the sign-in. It is left out of the page; the first screen that needs it brings it along
 * (src/platform/sharedCode.web.ts).
 */
function deferShared(files) {
  const scripts = files.filter(({ type }) => type === 'js');
  const shared = scripts.find(({ filename }) => filename.includes('/__common-'));
  const entry = scripts.find(({ metadata }) => metadata.requires.includes(shared?.filename));
  if (!entry) return;
  shared.metadata.isAsync = true;
  entry.source = `var sharedCode=${JSON.stringify(`/${shared.filename}`)};${entry.source}`;
  const digest = createHash('md5').update(entry.source).digest('hex');
  entry.filename = entry.filename.replace(/[0-9a-f]+(?=\.js$)/, digest);
}

const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...bundle) => {
  const made = await serialize(...bundle);
  if (made.artifacts) deferShared(made.artifacts);
  return made;
};

module.exports = config;
