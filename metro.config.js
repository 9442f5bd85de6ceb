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

module.exports = config;
