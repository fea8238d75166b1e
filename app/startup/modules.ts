import { logger } from "@quarvel/core/logger";

/** What start-up needs of a module; its other hooks are called by whoever it registers with. */
export interface StartupModule {
  init: () => unknown;
}

/**
 * Starts modules in their order and waits for none of them.
 * One that fails costs the customer its feature, never the app.
 */
export function startModules(modules: Record<string, StartupModule>): void {
  for (const [name, module] of Object.entries(modules)) {
    const report = (error: unknown) => logger.error(`${name} could not start`, error);
    try {
      Promise.resolve(module.init()).catch(report);
    } catch (error) {
      report(error);
    }
  }
}
