/*
 * Holds two complete sets of building blocks, NEWER_SET and OLDER_SET, and the context through
 * which the elements of a card receive one of them. Elements call useElementSet and take text,
 * buttons, sizes and flags from the result without asking which set it is. Style names from the
 * card are translated through lookup tables, and the text and button tables have a default for
 * names they do not hold.
 */
import { Button, type TextButtonProps } from "@quarvel/ui/design-system/button";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type ButtonVariantName, ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors as useOlderColors } from "@quarvel/ui/theme";
import { type ComponentType, createContext, use } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { ActionStyle, TextBlockStyle } from "../document/vocabulary";

interface BlockTextProps {
  text?: string;
  /** Of `TextBlockStyle`. */
  style?: string;
  isCentred?: boolean;
  customStyle?: StyleProp<TextStyle>;
}

interface FlowButtonProps {
  title?: string;
  /** Of `ActionStyle`. */
  style: string;
  onPress: () => void;
  customStyle?: StyleProp<ViewStyle>;
}

/** All in which the elements of the two screens differ. */
interface ElementSet {
  BlockText: ComponentType<BlockTextProps>;
  FlowButton: ComponentType<FlowButtonProps>;
  videoHeight: number;
  /** Whether the result of a scan keeps moving. */
  loopsPlacement: boolean;
  hasProgressBar: boolean;
  hasSpeedCard: boolean;
  /** How a column shares its row. */
  columnWidth(column: { isFirst: boolean; isIcon: boolean; isAuto: boolean }): ViewStyle;
  utilityButtonGrowth: number;
}

/**
 * The key type admits undefined, so a block without a style can be looked up directly and gets the
 * default of getTextStyleName.
 */
const TEXT_STYLES = new Map<string | undefined, "headingMdBold" | "subtitleMedium" | "bodyXsRegular">([
  [TextBlockStyle.TITLE, "headingMdBold"],
  [TextBlockStyle.INLINE_NUMBER_BADGE_TITLE, "headingMdBold"],
  [TextBlockStyle.SUBTITLE, "subtitleMedium"],
  [TextBlockStyle.INLINE_WIFI_STRENGTH, "subtitleMedium"],
  [TextBlockStyle.FOOTNOTE, "bodyXsRegular"],
  [TextBlockStyle.INLINE_LINK, "bodyXsRegular"],
  [TextBlockStyle.INLINE_DIALER, "bodyXsRegular"],
]);

const getTextStyleName = (style?: string) => TEXT_STYLES.get(style) ?? "bodySmRegular";

/**
 * Differs from getTextStyleName in one style: the plain number badge gets a bold heading here,
 * where the table has no entry for it.
 */
const getTextStyleNameV2 = (style: string) =>
  style === TextBlockStyle.INLINE_NUMBER_BADGE ? "headingMdBold" : getTextStyleName(style);

function newerTextStyle(style: string | undefined, isCentred: boolean): TextProps["styleName"] {
  // Inline styles must be caught first, since they go through the shared table; an inline link,
  // for example, gets bodyXsRegular. The tests below are for block text alone.
  if (style?.startsWith("inline")) return getTextStyleNameV2(style);
  if (style === TextBlockStyle.TITLE) return "uiHeadingModalLg";
  if (style === TextBlockStyle.SUBTITLE) return "headingXsMedium";
  // A footnote gets bodySmRegular here, although TEXT_STYLES, which OlderText reads directly,
  // gives it bodyXsRegular. Centred text without a special style also gets bodySmRegular.
  return style === TextBlockStyle.FOOTNOTE || isCentred ? "bodySmRegular" : "bodyXsRegular";
}

/**
 * customStyle stands last in the list so that it overrides the colour set here; the link colour of
 * CSIInlineText depends on that order.
 */
function NewerText({ text = "", style, isCentred = false, customStyle }: BlockTextProps) {
  const { textHeading, textBody } = useColors();
  const isTitle = style === TextBlockStyle.TITLE;
  return (
    <Text
      text={text}
      styleName={newerTextStyle(style, isCentred)}
      accessibilityRole={isTitle ? "header" : undefined}
      customStyle={[
        { color: isTitle ? textHeading : textBody },
        isCentred && { textAlign: "center" },
        customStyle,
      ]}
    />
  );
}

/**
 * Does not read isCentred: in this set a centred block is centred by the frame around it. As in
 * NewerText, customStyle comes last and wins over the colour.
 */
function OlderText({ text = "", style, customStyle }: BlockTextProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useOlderColors();
  const isTitle = style === TextBlockStyle.TITLE;
  return (
    <TextWithStyle
      text={text}
      styleName={getTextStyleName(style)}
      accessibilityRole={isTitle ? "header" : undefined}
      customStyle={[{ color: isTitle ? HIGH_EMPHASIS : MEDIUM_EMPHASIS }, customStyle]}
    />
  );
}

/**
 * Each style has its older and newer variant side by side, so a style added here is known to both
 * button components at once. The order in the pair matters, since the two functions below read it
 * by position.
 */
const BUTTONS = new Map<string | undefined, [older: ButtonVariantName, newer: TextButtonProps["variant"]]>([
  [ActionStyle.PRIMARY_FW, ["btnDefPrimaryFW", "primary"]],
  [ActionStyle.SECONDARY_FW, ["btnDefSecondaryFW", "secondary"]],
  [ActionStyle.CAMERA_FW, ["btnDefPrimaryIconFW", "primary"]],
  [ActionStyle.TERTIARY_FW, ["btnDefPrimary", "tertiary"]],
  [ActionStyle.BACK, ["btnDefUtilitySolo", "tertiary"]],
  [ActionStyle.NEXT, ["btnDefUtilitySolo", "frameless"]],
  [ActionStyle.LINK, ["btnDefLink", "frameless"]],
  [ActionStyle.LINK_RIGHT_ARROW, ["btnDefLink", "tertiary"]],
]);

const mapStyleToVariant = (style?: string) => BUTTONS.get(style)?.[0] ?? "btnDefPrimary";
/**
 * WifiDetails uses this too, so its buttons take the newer variants in either set. An unknown or
 * missing style gives "primary".
 */
export const mapStyleToButtonVariant = (style?: string) => BUTTONS.get(style)?.[1] ?? "primary";

function NewerButton({ title, style, onPress, customStyle }: FlowButtonProps) {
  return (
    <Button
      label={title}
      variant={mapStyleToButtonVariant(style)}
      icon={
        style === ActionStyle.CAMERA_FW && <MyQuarvelIcons.Camera size={20} colorKey="iconInverseNeutral" />
      }
      showChevron={style === ActionStyle.LINK_RIGHT_ARROW}
      onPress={onPress}
      style={customStyle}
    />
  );
}

/**
 * Styles outside this map get no icon in the older set.
 */
const OLDER_ICONS = new Map<string, ComponentType>([
  [ActionStyle.CAMERA_FW, MyQuarvelIcons.Camera],
  [ActionStyle.BACK, MyQuarvelIcons.ArrowLeft],
  [ActionStyle.NEXT, MyQuarvelIcons.ArrowRight],
]);

function OlderButton({ title, style, onPress, customStyle }: FlowButtonProps) {
  const Icon = OLDER_ICONS.get(style);
  // Back and next show their icon without a text. The title still goes out as the accessibility
  // label, so a screen reader can name the button, and customStyle is not applied to these two.
  const isIconAlone = style === ActionStyle.BACK || style === ActionStyle.NEXT;
  return (
    <ButtonWithStyle
      text={isIconAlone ? undefined : title}
      accessibilityLabel={title}
      variant={mapStyleToVariant(style)}
      onPress={onPress}
      customStyle={isIconAlone ? undefined : customStyle}
    >
      {Icon && <Icon />}
    </ButtonWithStyle>
  );
}

export const NEWER_SET: ElementSet = {
  BlockText: NewerText,
  FlowButton: NewerButton,
  videoHeight: 220,
  loopsPlacement: true,
  hasProgressBar: true,
  hasSpeedCard: true,
  // An auto column keeps the width of its content and the others divide what is left evenly. With
  // one auto column of 60 in a free width of 300, two others get 120 each.
  columnWidth: ({ isAuto }) => (isAuto ? {} : { flex: 1 }),
  utilityButtonGrowth: 0,
};

export const OLDER_SET: ElementSet = {
  BlockText: OlderText,
  FlowButton: OlderButton,
  videoHeight: 400,
  loopsPlacement: false,
  hasProgressBar: false,
  hasSpeedCard: false,
  // Goes by place and not by isAuto. Two columns without a leading icon share the row 3 to 7, so a
  // free width of 300 becomes 90 and 210; the basis of 0 keeps their content out of the sum.
  columnWidth({ isFirst, isIcon }) {
    // A leading icon column has no basis of 0, so it starts from the width of its content and
    // takes only a small share of the spare room, 0.6 parts against 7 for each column after it.
    if (isFirst && isIcon) return { flexGrow: 0.6 };
    return { flexGrow: isFirst ? 3 : 7, flexBasis: 0 };
  },
  utilityButtonGrowth: 0.5,
};

/**
 * Elements outside a provider get the newer set, so a screen that wants the older one has to
 * provide it around its card.
 */
export const ElementSetContext = createContext(NEWER_SET);

export const useElementSet = () => use(ElementSetContext);
