import { it } from "@jest/globals";
import { Platform } from "react-native";
import { drawEveryScreen } from "./everyScreen";

// What answers hold is the same for both phones.
(Platform.OS === "android" ? it : it.skip)(
  "every screen draws from answers that lack all but the words the app goes by",
  () => drawEveryScreen("newest", { route: "*", without: ["*"] }),
  1_800_000,
);
