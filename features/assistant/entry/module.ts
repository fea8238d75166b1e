/*
 * Ties the assistant's native address to a link handler whose code is loaded on demand.
 */
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    register.nativeUrl(NativeUrl.VOZIDI, () =>
      import("./vozidiModule").then((file) => file.vozidiModule.onUrlNavigate),
    );
  },
};
