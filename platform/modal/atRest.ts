import { turns } from "./Turn";

const LOOK_MS = 50;
const LONGEST_MS = 1000;

/**
 * Waits until no window of the app opens or closes, a second at most: what the system or the native host presents beside
 * a moving one never appears on iPhones. A window that stays open is in nobody's way.
 */
export async function windowsAtRest(): Promise<void> {
  for (let waited = 0; waited < LONGEST_MS; waited += LOOK_MS) {
    // Before the first look, too: at the press the popup around the button is still open.
    await new Promise((done) => setTimeout(done, LOOK_MS));
    if (!turns.value.some(({ isMoving }) => isMoving)) return;
  }
}
