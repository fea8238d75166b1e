import { getCurrentLanguage } from "@quarvel/core/i18n";
import { AppRegistry, LogBox } from "react-native";
import { HtmlRoot } from "./HtmlRoot";
import { InitWrapper } from "./InitWrapper";
import { followOtherTabs } from "./otherTabs";
import { keepPresses, pressLinksByKeyboard } from "./presses";

const ROOT_COMPONENT = "InitMain";

LogBox.ignoreLogs(["Require cycle:"]);
AppRegistry.registerComponent(ROOT_COMPONENT, () => InitWrapper);
// The name that the generated projects start.
AppRegistry.registerComponent("main", () => InitWrapper);
AppRegistry.registerComponent("HtmlContent", () => HtmlRoot);

// A phone's host starts the root component itself; in the browser nobody else does.
if (typeof document !== "undefined") {
  document.documentElement.lang = getCurrentLanguage();
  keepPresses();
  pressLinksByKeyboard();
  followOtherTabs();
  AppRegistry.runApplication(ROOT_COMPONENT, {
    rootTag: document.getElementById("root"),
    initialProps: { isStoreBuild: false },
  });
  if (matchMedia("(pointer: fine)").matches) import("./mouse").then(({ helpMouse }) => helpMouse());
}
