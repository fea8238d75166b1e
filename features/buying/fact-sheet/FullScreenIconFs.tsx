import { Path, Svg } from "react-native-svg";

/** A frame that is left at its upper corner. */
export const FullScreenIconFs = ({ color = "white" }: { color?: string }) => (
  <Svg viewBox="0 0 24 24" width={24} height={24} fill="none">
    <Path
      d="M18 13.5V19a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1h5.5M14 4h6v6M20 4l-8.5 8.5"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
