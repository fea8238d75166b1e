/*
 * Makes the two icons of the SIM sheet from shared outlines, in a colour of the current theme.
 */
import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";

const SIDE = 32;

interface SimIconProps {
  style?: StyleProp<ViewStyle>;
}

/**
 * Returns a component, not an element. It is called once for each icon as the module loads;
 * calling it during a render would make a new component type each time and remount the icon.
 */
const simIcon = (name: "simCard" | "envelopeSimple") =>
  function SimIcon({ style }: SimIconProps) {
    const { GRAY_800 } = useColors();
    return (
      <Picture canvas={SIDE} style={style}>
        <GlyphShapes glyph={outlines[name]} place={placeOn(SIDE)} color={GRAY_800} />
      </Picture>
    );
  };

export const OnDemandActivationIcon = simIcon("simCard");
export const MailMeASimCardIcon = simIcon("envelopeSimple");
