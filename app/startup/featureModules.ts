import { mobileConfigModule } from "@quarvel/core/mobile-config/module";
import welcome from "@quarvel/features/welcome/module";
import { loginModule } from "@quarvel/frame/login/module";
import { headerModule } from "@quarvel/frame/navigation/headers/state";
import { TabsModule } from "../main-page/tabsModule";
import type { StartupModule } from "./modules";

// The one place that knows every feature. Functions, so that nothing is read before its stage.

/** Needed before the first request: header, pages, promotions. */
export function preNetworkModules(): Record<string, StartupModule> {
  return { headerModule };
}

/** The first-run screens: start-up waits for them, since they decide what is shown first. */
export function setupModule(): StartupModule | undefined {
  return undefined;
}

/** Modules whose links may be followed as soon as the app shows. */
export function postNetworkModules(): Record<string, StartupModule> {
  // The login comes last: it may sign the customer in at once, and the steps of the others belong to that.
  return { mobileConfigModule, TabsModule, loginModule };
}

/** Every other feature. */
export function featureModules(): Record<string, StartupModule> {
  return { welcome };
}
