// Stand-ins for libraries whose native half is missing here. Our own twins in platform/ always run as they are.
import { jest } from "@jest/globals";

jest.mock(
  "react-native-safe-area-context",
  () => require("react-native-safe-area-context/jest/mock").default,
);
jest.mock("@react-native-community/netinfo", () =>
  require("@react-native-community/netinfo/jest/netinfo-mock"),
);
// The app's cookie library and the fake web view use the same jar, so a login on a web page counts
// for the app's requests too.
jest.mock("@preeternal/react-native-cookie-manager", () => require("./cookieManager").cookieManager);
jest.mock("react-native-webview", () => require("./FakeWebView"));

// Keeps items in memory for as long as the module is loaded. A key without an item reads as null,
// not undefined.
jest.mock("expo-sqlite/kv-store", () => {
  const items = new Map<string, string>();
  return {
    Storage: {
      getItemSync: (key: string) => items.get(key) ?? null,
      setItemSync: (key: string, text: string) => items.set(key, text),
      removeItemSync: (key: string) => items.delete(key),
      getAllKeysSync: () => [...items.keys()],
    },
  };
});

jest.mock("expo-secure-store", () => {
  const items = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => items.get(key) ?? null,
    // The void makes the promise resolve to undefined instead of handing out the Map.
    setItemAsync: async (key: string, text: string) => void items.set(key, text),
    deleteItemAsync: async (key: string) => void items.delete(key),
  };
});

jest.mock("expo-crypto", () => ({ randomUUID: require("node:crypto").randomUUID }));
jest.mock("expo-application", () => ({
  nativeApplicationVersion: require("../../../app/app.json").expo.version,
  nativeBuildVersion: "1",
}));

/**
 * The prefix mock is needed: Jest lifts jest.mock calls above other code and lets their factories
 * use outer variables only under such names. The factories run when a library is first loaded, by
 * which time these constants must be set.
 */
const mockNotAsked = async () => ({ granted: false, canAskAgain: true, status: "undetermined" });
/**
 * Asking is always refused, yet canAskAgain stays true, so the app sees a customer who said no,
 * not a system that has stopped asking.
 */
const mockRefused = async () => ({ granted: false, canAskAgain: true, status: "denied" });
const mockPermission = { getPermissionsAsync: mockNotAsked, requestPermissionsAsync: mockRefused };
/**
 * Gives back a subscription that can be removed but never fires, so no push, token change or
 * speech result arrives by itself.
 */
const mockListen = () => ({ remove() {} });

/** A native view that draws what it holds, and takes the named commands without a word. */
function mockView(name: string, ...commands: string[]) {
  const { createElement, useImperativeHandle } = require("react");
  return ({ ref, ...props }: { ref?: unknown }) => {
    // Each command is there on the ref and does nothing, so a call to play, for instance, neither
    // throws nor changes what is drawn.
    useImperativeHandle(ref, () => Object.fromEntries(commands.map((command) => [command, () => {}])));
    return createElement(name, props);
  };
}

jest.mock("expo-contacts", () => ({ ...mockPermission, Contact: {}, ContactField: {} }));
jest.mock("expo-calendar", () => ({
  getCalendarPermissions: mockNotAsked,
  requestCalendarPermissions: mockRefused,
}));
// An empty module can be imported, but each function looked up on it is undefined, so a test that
// reaches one fails at the call.
jest.mock("expo-calendar/legacy", () => ({}));
jest.mock("expo-intent-launcher", () => ({}));
jest.mock("react-native-blob-util", () => ({}));
jest.mock("expo-location", () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: mockNotAsked,
  requestForegroundPermissionsAsync: mockRefused,
  // Location services count as on, so it is the refused permission that stops the app from finding
  // the phone.
  hasServicesEnabledAsync: async () => true,
  geocodeAsync: async () => [],
  reverseGeocodeAsync: async () => [],
}));
jest.mock("expo-camera", () => ({
  CameraView: mockView("CameraView"),
  Camera: {
    getCameraPermissionsAsync: mockNotAsked,
    requestCameraPermissionsAsync: mockRefused,
    getMicrophonePermissionsAsync: mockNotAsked,
    requestMicrophonePermissionsAsync: mockRefused,
  },
}));
jest.mock("expo-notifications", () => ({
  __esModule: true,
  ...mockPermission,
  // A token is handed out although the permission is refused, so registering for pushes can be
  // followed without consent.
  getDevicePushTokenAsync: async () => ({ data: "push-token" }),
  addPushTokenListener: mockListen,
  addNotificationReceivedListener: mockListen,
  addNotificationResponseReceivedListener: mockListen,
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse() {},
  dismissAllNotificationsAsync: async () => {},
  setNotificationHandler() {},
  getBadgeCountAsync: async () => 0,
  setBadgeCountAsync: async () => true,
  setNotificationChannelAsync: async () => null,
  AndroidImportance: { HIGH: 6 },
}));
jest.mock("expo-web-browser", () => ({
  // Names a browser, so Android code that looks for one before opening a page finds it.
  getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: "browser" }),
  openBrowserAsync: jest.fn(async () => ({ type: "opened" })),
}));
jest.mock("expo-speech-recognition", () => ({
  ExpoSpeechRecognitionModule: {
    getSpeechRecognizerPermissionsAsync: mockNotAsked,
    requestSpeechRecognizerPermissionsAsync: mockRefused,
    // Recognition counts as available, which leaves the refused permission as the only obstacle.
    isRecognitionAvailable: () => true,
    addListener: mockListen,
    abort() {},
    stop() {},
  },
}));
jest.mock("expo-video", () => {
  // One player for the whole module, shared by the hook and createVideoPlayer. Tests can spy on it
  // before the app draws, but a property that one film sets stays for the next.
  const player = { play() {}, pause() {}, release() {}, addListener: mockListen };
  return {
    VideoView: mockView("VideoView"),
    useVideoPlayer: () => player,
    createVideoPlayer: jest.fn(() => player),
  };
});
// The module is the component itself, without __esModule, so Babel's interop hands it out as the
// default import.
jest.mock("react-native-pdf", () => mockView("Pdf"));
jest.mock("rive-react-native", () => ({
  __esModule: true,
  default: mockView("Rive", "play", "pause", "setInputState"),
  Fit: {},
}));
// The children of a map are drawn as ordinary elements inside it, so tests can look for markers.
// No event such as the map being ready is ever sent.
jest.mock("react-native-maps", () => ({
  __esModule: true,
  default: mockView("Map", "animateToRegion", "fitToCoordinates"),
  Marker: mockView("Marker"),
  Circle: mockView("Circle"),
  Polygon: mockView("Polygon"),
  Polyline: mockView("Polyline"),
  UrlTile: mockView("UrlTile"),
}));
jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: mockView("DateTimePicker"),
  DateTimePickerAndroid: { open() {} },
}));
