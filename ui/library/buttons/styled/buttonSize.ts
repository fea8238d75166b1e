export const ButtonSize = { S: "S", L: "L" } as const;

/** Whatever is not small is large; a button without a size lies between the two. */
export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize];

export const bySize = <Value>(
  size: ButtonSize | undefined,
  values: { small: Value; medium: Value; large: Value },
): Value => {
  if (!size) return values.medium;
  return size === ButtonSize.S ? values.small : values.large;
};
