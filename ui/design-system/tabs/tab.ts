export const TabType = { DEVICE: "device", DEFAULT: "default", STANDARD: "standard" } as const;

export type Tab = {
  id: string;
  label: string;
  /** Device tabs carry a small picture of the device. */
  type?: (typeof TabType)[keyof typeof TabType];
  imageUrl?: string;
  accessibilityLabel?: string;
};
