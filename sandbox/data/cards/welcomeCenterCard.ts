import type { WelcomeCenterData } from "@quarvel/features/home/classic";
import type { Call } from "../../frame/routes";
import { overviewPictureUrl } from "../overview/pictures";

const PARTS_OF_DAY = ["morning", "afternoon", "evening", "night"] as const;

export default (call: Call): { data: WelcomeCenterData } => ({
  data: {
    firstName: call.customer.firstName,
    backgroundImages: Object.fromEntries(PARTS_OF_DAY.map((part) => [part, overviewPictureUrl(call, part)])),
    revision: call.now(),
  },
});
