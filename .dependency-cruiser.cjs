/** Imports go one way: shell → features → ui → core → platform. */
const room = (name, mayNotUse) => ({
  name: `${name}-looks-down`,
  severity: 'error',
  from: { path: `^src/${name}/` },
  to: { path: `^src/(${mayNotUse.join('|')})/` },
});

// Layer rules list what lies above: `room('core', ['ui', 'features', 'shell'])` forbids imports
// from `^src/core/` to `^src/(ui|features|shell)/`. Shell has no rule, as nothing lies above it.
// In features-apart, `$1` is the folder captured by `from`, so a file in src/features/chat/ may
// import from its own folder but not from a sibling. With tsPreCompilationDeps, type imports count
// for these rules too; no-cycles alone leaves them out. Packages are not followed inside
// node_modules, yet an import of one is still seen, which devices-behind-platform needs.
module.exports = {
  forbidden: [
    room('platform', ['core', 'ui', 'features', 'shell']),
    room('core', ['ui', 'features', 'shell']),
    room('ui', ['features', 'shell']),
    room('features', ['shell']),
    {
      name: 'features-apart',
      comment: 'A feature opens the screens of another by their route; what two share moves down.',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: { path: '^src/features/', pathNot: '^src/features/$1/' },
    },
    {
      name: 'devices-behind-platform',
      comment: 'Only platform/ uses device packages; pictures, icons and fonts are drawn by ui/.',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/platform/' },
      to: {
        path: 'node_modules/(firebase/|expo-(?!image/|font/)[^/]+|react-native-(onesignal|mmkv|webview|pdf|blob-util)|@react-native-[^/]+/)',
      },
    },
    {
      name: 'no-cycles',
      severity: 'error',
      from: { path: '^(src|school-server)/' },
      to: {
        circular: true,
        dependencyTypesNot: ['type-only'],
        viaOnly: { dependencyTypesNot: ['type-only'] },
      },
    },
    {
      name: 'no-orphans',
      severity: 'error',
      from: {
        orphan: true,
        path: '^src/.*\\.tsx?$',
        pathNot: ['\\.(web|test)\\.tsx?$', '\\.d\\.ts$'],
      },
      to: {},
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { conditionNames: ['react-native', 'import', 'require', 'default'] },
  },
};
