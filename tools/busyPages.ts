import { InteractionManager } from "react-native";

// A list draws its further rows, and tells which are in view, once the page is idle. On a busy machine it need never
// be; and where a test has taken the app's time over, the lists of all later tests would wait for its timers.
const { setTimeout, clearTimeout } = window;

Object.assign(InteractionManager, {
  runAfterInteractions(task: () => void) {
    const timer = setTimeout(task);
    return { cancel: () => clearTimeout(timer) };
  },
});
