/**
 * Names the layouts of a subsection, whose `layoutType` is typed as any string.
 */
export const SubSectionLayoutType = {
  DEFAULT: "DEFAULT",
  GRID: "GRID",
  HORIZONTAL: "HORIZONTAL",
  VERTICAL: "VERTICAL",
} as const;
export type SubSectionLayoutType = (typeof SubSectionLayoutType)[keyof typeof SubSectionLayoutType];
