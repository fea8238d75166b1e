/** Back arrows are small, and thumbs come from far away. */
export const backHitSlop = { left: 80, right: 80, top: 30, bottom: 30 };
