export type TabLayout = { x: number; width: number };

/** Where the bar under the tabs lies when the pages stand between two tabs; nothing before both are measured. */
export function indicatorAt(
  position: number,
  layouts: readonly (TabLayout | undefined)[],
): TabLayout | undefined {
  "worklet";
  const from = layouts[Math.floor(position)];
  const to = layouts[Math.ceil(position)];
  if (!from || !to) return undefined;
  const share = position - Math.floor(position);
  return { x: from.x + share * (to.x - from.x), width: from.width + share * (to.width - from.width) };
}
