import { LogBox } from "react-native";

/** Whether the framework's warnings and errors stay off the screen; until the app ends. */
export const toggleDemoMode = (isOn: boolean): void => LogBox.ignoreAllLogs(isOn);
