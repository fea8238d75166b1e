/*
 * Maps each part of the day to its background picture's address. Which part it is now isn't
 * decided here.
 */
import type { WelcomeCenterData } from "@quarvel/features/home/classic";
import type { Call } from "../../frame/routes";
import { overviewPictureUrl } from "../overview/pictures";

const PARTS_OF_DAY = ["morning", "afternoon", "evening", "night"] as const;

export default (call: Call): { data: WelcomeCenterData } => ({
  data: {
    backgroundImages: Object.fromEntries(PARTS_OF_DAY.map((part) => [part, overviewPictureUrl(call, part)])),
  },
});
