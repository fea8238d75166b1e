/*
 * Draws what stands at the end of a card, chosen by `variation`. A price goes to
 * `PriceLockupRight`; the two icons are wrapped in `OptionalButton` and take the theme's
 * `iconLink` colour when the caller gives none.
 */
import { OptionalButton } from "@quarvel/ui/design-system/press";
import { type PriceLockupProps, PriceLockupRight } from "@quarvel/ui/design-system/price";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { StyleProp, ViewStyle } from "react-native";

type TrailingIconProps = {
  color?: string;
  size?: number;
  customStyle?: StyleProp<ViewStyle>;
  /** Makes the icon a button of its own; without it a press belongs to the card. */
  onButtonPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

export type TrailingProps =
  | ({ variation?: "chevronRight" } & TrailingIconProps)
  | ({ variation: "open" } & TrailingIconProps)
  | ({ variation: "priceRight" } & Omit<PriceLockupProps, "variation">);

/** What stands at the end of a card: a chevron, an "open" icon or a price. */
export function Trailing(props: TrailingProps) {
  // Ruling out the price first leaves just the two icon shapes for the line below. `variation` is
  // taken out because the price props are declared without it.
  if (props.variation === "priceRight") {
    const { variation, ...price } = props;
    return <PriceLockupRight {...price} />;
  }
  // A missing `variation` counts as the chevron, as does "chevronRight" itself.
  return props.variation === "open" ? <TrailingOpen {...props} /> : <TrailingChevronRight {...props} />;
}

/**
 * `customStyle` stays in `button`, so here it goes to the wrapper, as does `testID`.
 */
export function TrailingChevronRight({ color, size = IconSize._MD, testID, ...button }: TrailingIconProps) {
  const linkColor = useColors("iconLink");
  return (
    <OptionalButton {...button} testID={testID}>
      <MyQuarvelIconByName name="ChevronRight" color={color ?? linkColor} size={size} />
    </OptionalButton>
  );
}

/**
 * Unlike the chevron, this one puts `customStyle` and `testID` on the icon and not on the button
 * around it.
 */
export function TrailingOpen({
  color,
  size = IconSize._MD,
  customStyle,
  testID,
  ...button
}: TrailingIconProps) {
  const linkColor = useColors("iconLink");
  return (
    <OptionalButton {...button}>
      <MyQuarvelIconByName
        name="OpenNew"
        color={color ?? linkColor}
        size={size}
        style={customStyle}
        testID={testID}
      />
    </OptionalButton>
  );
}
