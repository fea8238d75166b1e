/*
 * Describes a row as plain data, which the item components turn into views. A record has a body
 * and up to two sides, and each side carries a `type` that tells which shape its `data` has.
 * `ItemSide` switches on that tag to choose between information and a mark.
 */
import type { TextStyleName } from "@quarvel/ui/design-system/text";
import type { CheckboxProps, CheckMarkProps, RadioButtonProps } from "@quarvel/ui/library/choice/marks";
import type { AnimatedChevronProps } from "@quarvel/ui/library/collapsible";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

/** What stands at an end of a row: something to read, or the mark of a choice. */
export const SideContentType = { InfoType: "InfoType", InputType: "InputType" } as const;

/** The ends of a row. */
export const Side = { Left: "Left", Right: "Right" } as const;
export type Side = (typeof Side)[keyof typeof Side];

export type InfoContent = {
  texts?: {
    title?: string;
    subtitle?: string;
    titleNumberOfLines?: number;
    customStyle?: { title?: StyleProp<TextStyle>; subtitle?: StyleProp<TextStyle> };
  };
  /**
   * Without a `url` no picture is drawn; a missing width or height becomes 48.
   */
  image?: { url?: string; width?: number; height?: number };
};

/**
 * `type` is also the key by which `ItemInput` looks up the component, so a new mark needs an entry
 * in that map too, or nothing is drawn.
 */
export type InputContent =
  | { type: "Checkbox"; props?: CheckboxProps }
  | { type: "RadioButton"; props?: RadioButtonProps }
  | { type: "CheckMark"; props?: CheckMarkProps }
  | { type: "AnimatedChevron"; props?: AnimatedChevronProps };

export type SideContent =
  | { type: typeof SideContentType.InfoType; data: InfoContent }
  | { type: typeof SideContentType.InputType; data: InputContent };

export type ItemBodyRecord = {
  title?: string;
  subtitle?: string;
  titleStyleName?: TextStyleName;
  subtitleStyleName?: TextStyleName;
  customStyle?: StyleProp<ViewStyle>;
};

export type ItemRecord = { body?: ItemBodyRecord; leftSide?: SideContent; rightSide?: SideContent };
