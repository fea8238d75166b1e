// biome-ignore lint/style/noRestrictedImports: browsers show windows in any order
export { Modal } from "react-native";

export const useIsWindowOnScreen = () => true;
