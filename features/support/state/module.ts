import { register } from "@quarvel/frame/register";

export const SupportModule = {
  init() {
    // The sign-in waits for the accounts: the first card's call must not go out with an empty number.
    register.loginStep(() => import("./signIn").then((file) => file.chooseOwnAccounts));
    register.atSignIn(() => import("./signIn").then((file) => file.loadLabels));
  },
};
