/*
 * Lays out the styled buttons on one sheet: the roles enabled, disabled and small, then the
 * full-width layouts, icons and spinners. No button has a handler, so a press changes nothing.
 */
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ButtonWithStyle } from "./ButtonWithStyle";
import { ButtonSize } from "./buttonSize";
import type { ButtonVariantName } from "./buttonStyleVariants";

/**
 * OnBlue is left out here and shown at the end on a blue ground, since its own ground is white.
 */
const ROLES = ["Primary", "Secondary", "Link", "Utility", "PrimaryTag", "SecondaryTag"] as const;
/**
 * The type catches a misspelt name, which the variant prop would accept and draw as btnDefPrimary.
 */
const FULL_WIDTH: ButtonVariantName[] = ["btnDefPrimaryFW", "btnDefSecondaryFW", "btnDefLinkFW"];
/**
 * The const assertion keeps "row" and "wrap" as literals; widened to string they would not fit a
 * view style.
 */
const row = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: Spacing.XS } as const;

/**
 * The two large spinner buttons stand one above the other, one busy with an empty text and one
 * with its label, so that a difference in height would show. "Saving" has the spinner beside its
 * label.
 */
export default function StyledButtonsSheet() {
  const { FULL_WIDTH_CARD, ALWAYS_QUARVEL_BLUE } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      {ROLES.map((role) => (
        <View key={role} style={row}>
          <ButtonWithStyle variant={`btnDef${role}`} text="Continue" />
          <ButtonWithStyle variant={`btnDef${role}`} text="Not now" disabled />
          <ButtonWithStyle variant={`btnDef${role}`} text="Small" size={ButtonSize.S} />
        </View>
      ))}
      {FULL_WIDTH.map((variant) => (
        <ButtonWithStyle key={variant} variant={variant} text="Change plan" size={ButtonSize.L} />
      ))}
      <ButtonWithStyle variant="btnDefPrimaryIconFW" text="Scan the code">
        <MyQuarvelIconByName name="Camera" />
      </ButtonWithStyle>
      <ButtonWithStyle variant="btnDefUtilitySpinnerFW" text="" size={ButtonSize.L} showSpinner />
      <ButtonWithStyle variant="btnDefUtilitySpinnerFW" text="Submit" size={ButtonSize.L} />
      <View style={row}>
        <ButtonWithStyle variant="btnDefUtilitySolo" accessibilityLabel="Back">
          <MyQuarvelIconByName name="ArrowLeft" />
        </ButtonWithStyle>
        <ButtonWithStyle variant="btnDefPrimaryIcon" text="Refresh" size={ButtonSize.S}>
          <MyQuarvelIconByName name="Sync" />
        </ButtonWithStyle>
        <ButtonWithStyle text="Saving" showSpinner />
      </View>
      <View style={[row, { padding: Spacing.M, backgroundColor: ALWAYS_QUARVEL_BLUE }]}>
        <ButtonWithStyle variant="btnDefOnBlue" text="Sign in" />
        <ButtonWithStyle variant="btnDefOnBlue" text="Sign in" disabled />
      </View>
    </View>
  );
}
