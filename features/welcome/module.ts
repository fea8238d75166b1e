import { registerTexts } from "@quarvel/core/i18n";
import { registerTabStack } from "@quarvel/frame/navigation/tab-stacks";
import { lazy } from "react";
import { en } from "./texts.en";
import { es } from "./texts.es";

export default {
  init() {
    registerTexts({ en, es });
    registerTabStack(
      "welcome",
      lazy(() => import("./screens/NewWelcomePageStackScreen")),
    );
  },
};
