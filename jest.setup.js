jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('react-native-mmkv', () => ({ createMMKV: jest.fn() }));
jest.mock('expo-media-library', () => ({}));
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({
    addListener: () => ({ remove: () => {} }),
    play: () => {},
    pause: () => {},
  }),
  VideoView: 'VideoView',
}));
jest.mock('react-native-blob-util', () => ({}));
jest.mock('react-native-pdf', () => 'Pdf');
// Icons would otherwise come up a moment after the test has ended.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
jest.mock('react-native-onesignal', () => ({ OneSignal: {}, LogLevel: {} }));

// The clients report every request; the tests that care listen themselves.
jest.spyOn(console, 'info').mockImplementation(() => {});
jest.spyOn(console, 'warn').mockImplementation(() => {});

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));

// Here a window is gone at once.
jest.mock('@/platform/windowQueue', () => ({
  ...jest.requireActual('@/platform/windowQueue'),
  ANIMATION: 0,
}));
