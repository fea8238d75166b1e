import { SecurityScoreType } from "@quarvel/core/types";
import type { World } from "../../frame/world";
import type { WirelessLine } from "../wireless/lines";
import { isProtected, type Protection, protectionOf } from "./protection";

const POINTS_EACH = 20;

const CONDITIONS: Record<SecurityScoreType, (protection: Protection) => boolean> = {
  spamProtection: ({ isEnrolled, calls }) => isEnrolled && calls.Spam !== "Allow",
  fraudProtection: ({ isEnrolled, calls }) => isEnrolled && calls.Fraud !== "Allow",
  // The demo phones install their updates by themselves.
  operatingSystem: () => true,
  vexlon: isProtected,
  upgradeSecurity: ({ status }) => status === "PLUS_ACTIVE",
};

/** How well a phone is protected, of 100, and what each part adds. */
export function scoreOf(world: World, line: WirelessLine) {
  const protection = protectionOf(world, line);
  const parts = Object.values(SecurityScoreType).map((type) => ({
    type,
    isDone: CONDITIONS[type](protection),
  }));
  return { score: parts.filter(({ isDone }) => isDone).length * POINTS_EACH, parts };
}
