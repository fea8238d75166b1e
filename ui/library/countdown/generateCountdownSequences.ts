/**
 * What each digit column of a mechanical counter shows on its way from start down to end. A column left of a
 * shorter number is blank in the end.
 */
export function generateCountdownSequences(start: number, end: number): string[][] {
  const columns = [...String(start)].map((character) => [character]);
  for (let value = start; value >= end; value--) {
    const characters = String(value).padStart(columns.length);
    for (const [position, column] of columns.entries()) {
      const character = characters[position]!.trim();
      if (character !== column.at(-1)) column.push(character);
    }
  }
  return columns;
}
