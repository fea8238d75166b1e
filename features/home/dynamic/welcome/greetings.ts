/*
 * Supplies the greetings' words and remembers whether an account has seen them. The texts are made
 * once per call from the profile and the clock, so they don't follow later changes.
 */
import type { Impression } from "@quarvel/core/analytics";
import { logger } from "@quarvel/core/logger";
import { storage } from "@quarvel/core/storage";
import { capitalize, partOfDay } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { text } from "../texts";

export interface Greeting {
  message: string;
  analytics?: { impressionView?: Impression };
}

/** The last greeting is the one that stays, and the only one of later visits. */
export function getDynamicHomeWelcomeCardProps(): { greetings: Greeting[] } {
  const name = loginModule.getUserProfileAccounts()?.profile?.firstName;
  // "Welcome" and "jane" become "Welcome, Jane"; without a first name the bare greeting stays.
  const personal = (greeting: string) =>
    name ? text("dynamicHome.greetings.withName", { greeting, name: capitalize(name) }) : greeting;
  const messages = [
    personal(text("dynamicHome.greetings.welcome")),
    text("dynamicHome.greetings.onePlace"),
    personal(text(`dynamicHome.greetings.${partOfDay(new Date().getHours())}`)),
  ];
  return { greetings: messages.map((message) => ({ message })) };
}

/** True once for each account on this device. */
export async function getIsFirstTimeInDynamicHome(): Promise<boolean | undefined> {
  const key = `firstTimeInDynamicHome_${loginModule.getAccountInfo()?.accounts?.[0]?.ban ?? ""}`;
  const report = (error: unknown) => void logger.error("Error checking app launch state:", error);
  // With nothing stored the default true makes it a first visit. A failed read is logged and gives
  // undefined, which callers must tell apart from false.
  const isFirstTime = await storage.getBoolean(key, true).catch(report);
  // Marked right after reading, so leaving early still uses up the first visit.
  if (isFirstTime) storage.set(key, false).catch(report);
  return isFirstTime;
}
