import { svgIcon } from "@quarvel/ui/icons/ds";
import { Path, Svg } from "react-native-svg";

export const CustomChevronRight = svgIcon(({ color, ...rest }) => (
  <Svg viewBox="0 0 24 24" fill="none" {...rest}>
    <Path
      d="M8.5 4.5 16 12l-7.5 7.5"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
));
