/*
 * Supplies the usage cards' icons, all 24 by 24 in the theme's blue.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useColors } from "@quarvel/ui/theme";
import Svg, { Path } from "react-native-svg";

/**
 * Four bars standing on y = 20, with heights of 4, 8, 12 and 16.
 */
const RISING_BARS = "M3 16h2v4H3zM8.3 12h2v8h-2zM13.7 8h2v12h-2zM19 4h2v16h-2z";

/**
 * Reads the colour through a hook, so it must be rendered as a component.
 */
export const PhoneIcon = () => <MyQuarvelIcons.Phone size={24} color={useColors("BLUE")} />;

export const TextIcon = () => <MyQuarvelIcons.Message2 size={24} color={useColors("BLUE")} />;

export const DataIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
    <Path d={RISING_BARS} fill={useColors("BLUE")} fillRule="evenodd" />
  </Svg>
);
