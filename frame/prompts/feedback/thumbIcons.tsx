/*
 * Draws the two thumbs of the prompt from a single hand, inside a ring of the same colour.
 */
import Svg, { Circle, G, Path } from "react-native-svg";

const HAND =
  "M21 28h3.5v11H21a1 1 0 0 1-1-1V29a1 1 0 0 1 1-1Zm5 .2 4.3-8a1.5 1.5 0 0 1 1.4-.8c1.8.1 3.1 1.6 3 3.4l-.4 4.2h4.4a2.4 2.4 0 0 1 2.3 2.9l-1.5 7.2a2.4 2.4 0 0 1-2.3 1.9H28a2 2 0 0 1-2-2Z";

/**
 * Down is the same path turned by 180 degrees about the centre, 30, 30. The ring's radius of 29.25
 * plus half its stroke, 0.75, makes 30, so it just fits the box of 60.
 */
function Thumb({ color, isDown = false }: { color: string; isDown?: boolean }) {
  return (
    <Svg width={60} height={60} viewBox="0 0 60 60" fill="none">
      <Circle cx={30} cy={30} r={29.25} stroke={color} strokeWidth={1.5} />
      <G rotation={isDown ? 180 : 0} origin="30, 30">
        <Path d={HAND} fill={color} fillRule="evenodd" />
      </G>
    </Svg>
  );
}

export const ThumbsUpIcon = ({ color }: { color: string }) => <Thumb color={color} />;
export const ThumbsDownIcon = ({ color }: { color: string }) => <Thumb color={color} isDown />;
