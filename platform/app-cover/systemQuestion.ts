import { appState, onAppState } from "@quarvel/platform/app-state";

/** Counted until the app is in front again, which is a moment after the answer. */
let openQuestions = 0;

function onceActive(act: () => void): void {
  if (appState() === "active") {
    act();
    return;
  }
  const stop = onAppState((state) => {
    if (state !== "active") return;
    stop();
    act();
  });
}

/**
 * For what the system asks over the app, such as a permission: the page that explains the question stays in sight,
 * although iPhones then call the app inactive, as when the customer leaves it.
 */
export async function inSightDuring<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  openQuestions++;
  try {
    return await ask();
  } finally {
    onceActive(() => openQuestions--);
  }
}

export function isCustomerAway(): boolean {
  const state = appState();
  return state === "background" || (state === "inactive" && openQuestions === 0);
}
