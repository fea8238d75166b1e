/** What the server says counts, also where it says nothing on purpose. */
export const getNoServiceAddressLabels = <Labels extends object>(
  base: Labels,
  overrides?: { [Key in keyof Labels]?: Labels[Key] | null },
): Labels => (overrides ? ({ ...base, ...overrides } as Labels) : base);
