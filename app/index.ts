import { createElement } from "react";
import { AppRegistry, Text } from "react-native";

AppRegistry.registerComponent("InitMain", () => () => createElement(Text, null, "hello"));
if (typeof document !== "undefined")
  AppRegistry.runApplication("InitMain", { rootTag: document.getElementById("root") });
