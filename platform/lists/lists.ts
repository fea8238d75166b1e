/** On phones a list draws its further rows by a timer of its own. */
export function keepListsDrawing(): void {}
