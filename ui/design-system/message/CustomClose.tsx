import { svgIcon } from "@quarvel/ui/icons/ds";
import { Path, Svg } from "react-native-svg";

export const CustomClose = svgIcon(({ color, ...rest }) => (
  <Svg viewBox="0 0 24 24" width={24} height={24} {...rest}>
    <Path
      fill={color}
      d="M5.53 4.47a.75.75 0 0 0-1.06 1.06L10.94 12l-6.47 6.47a.75.75 0 1 0 1.06 1.06L12 13.06l6.47 6.47a.75.75 0 1 0 1.06-1.06L13.06 12l6.47-6.47a.75.75 0 0 0-1.06-1.06L12 10.94Z"
    />
  </Svg>
));
