import type { ScreenSample } from "@quarvel/frame/navigation/screens";
import { KIDS } from "./samples";

const params = { profileId: KIDS };

export default [
  { screen: "supportProfileDetails", params },
  { screen: "internetCreateEditProfile", params },
  { screen: "CreateProfile", params },
] satisfies ScreenSample[];
