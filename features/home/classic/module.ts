import { register } from "@quarvel/frame/register";

export default {
  init() {
    register.tabStack("homeClassic", () => import("./HomeTabStackScreen"));
  },
};
