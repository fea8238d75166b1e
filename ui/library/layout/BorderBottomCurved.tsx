import Svg, { Path, type SvgProps } from "react-native-svg";

/** The curved lower edge of a header, in the colour of what lies below it. */
export function BorderBottomCurved({ color, ...props }: SvgProps) {
  return (
    <Svg aria-hidden width="100%" height={21} viewBox="0 0 390 21" preserveAspectRatio="none" {...props}>
      <Path
        fill={color}
        d="M390 4.1V21H0V.383c56.16 12.63 126.922 20.162 203.892 20.162 69.046 0 133.13-6.062 186.108-16.446Z"
      />
    </Svg>
  );
}
