export function playAudio(uri: string): void {
  // Refused when no press of the customer stands behind it.
  new Audio(uri).play().catch(() => {});
}
