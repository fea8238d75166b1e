import { logger } from "@quarvel/core/logger";

/** What start-up needs of a module; its other hooks are called by whoever it registers with. */
export interface StartupModule {
  init: () => unknown;
}

/**
 * Starts modules in their order; none waits for the one before. Whoever needs them to be done can wait for the answer.
 * One that fails costs the customer its feature, never the app.
 */
export async function startModules(modules: Record<string, StartupModule>): Promise<void> {
  const started = Object.entries(modules).map(async ([name, module]) => {
    try {
      await module.init();
    } catch (error) {
      logger.error(`${name} could not start`, error);
    }
  });
  await Promise.all(started);
}
