/** The icons of a modal header's actions. */
export const IconTypes = {
  CLOSE: "close",
  LEFT_ARROW: "leftArrow",
  RIGHT_ARROW: "rightArrow",
  SHARE: "share",
} as const;
export type IconTypes = (typeof IconTypes)[keyof typeof IconTypes];

/** A button of a modal's header: an icon or words. */
export interface HeaderAction {
  onPress?: () => void;
  iconType?: IconTypes;
  text?: string;
  isEnabled?: boolean;
  testID?: string;
}
