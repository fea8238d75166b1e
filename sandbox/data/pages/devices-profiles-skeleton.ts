/*
 * Lists the profiles card only when the call has profiles; otherwise sections is empty.
 */
import type { Page } from "../../frame/pages";
import { profilesOf } from "../household/households";

const page: Page = (call) => ({
  sections:
    profilesOf(call).length > 0
      ? [{ id: "profiles", title: "", cards: [{ name: "DEVICES_PROFILES_CARD" }] }]
      : [],
});

export default page;
