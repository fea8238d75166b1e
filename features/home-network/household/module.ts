/*
 * Registers the filling of the account switcher as work for sign-in, and imports the code for it
 * on demand.
 */
import { register } from "@quarvel/frame/register";

export const ProfileDevicesModule = {
  init() {
    register.atSignIn(() => import("./listOwnHomes").then((file) => file.listOwnHomes));
  },
};
