/*
 * Builds the test ids of the login screens. Views and tests reach them by the names listed here,
 * so a renamed entry must be renamed there too.
 */
import { createIdsMap, setTestID } from "@quarvel/core/utils/pure";

export const loginTestids = createIdsMap(
  [
    "wrapper",
    "signUpWrapper",
    "signInBtn",
    "signUpBtn",
    "gotoDashboardBtn",
    "debugWrapper",
    "closeDebugMenuButton",
    "quarvelLogoAnimation",
    "welcomeTitleText",
    "welcomeSubTitleText",
  ],
  "Login",
);

/**
 * Called without a name, it builds the id from "buttonText".
 */
export const btnTextsTestIds = {
  getBtnTextTestId: (name = "buttonText") => setTestID(name, "SignIn", "text"),
};

export const loginAnimationTestIds = {
  loginAnimContainerTestId: setTestID("container", "LoginAnimationLoader"),
  loginAnimProgressBarTestId: setTestID("progressBar", "LoginAnimationLoader"),
};
