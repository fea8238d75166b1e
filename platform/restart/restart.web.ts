/**
 * Reloads the page, which drops all script state held in memory.
 */
export function restartApp(): void {
  window.location.reload();
}
