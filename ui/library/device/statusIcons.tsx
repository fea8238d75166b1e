import { useColors } from "@quarvel/ui/theme";
import { Path, Svg } from "react-native-svg";

// Two arrows that run around, and a dollar sign between them.
const ARROWS =
  "M12 2a10 10 0 0 1 8.5 4.73V3.5H22V9.5h-6V8h3.53A8.5 8.5 0 0 0 3.62 10.5H2.1A10 10 0 0 1 12 2ZM2 14.5h6V16H4.47a8.5 8.5 0 0 0 15.91-2.5h1.52A10 10 0 0 1 3.5 17.27v3.23H2Z";
const DOLLAR =
  "M11.3 6.5h1.4v1.15c1.3.2 2.2 1 2.35 2.15h-1.5c-.15-.55-.7-.9-1.5-.9-.95 0-1.55.4-1.55 1 0 .55.4.8 1.45 1l.85.2c1.7.35 2.5 1.05 2.5 2.25 0 1.25-.95 2.1-2.6 2.3v1.15h-1.4v-1.15c-1.5-.2-2.45-1.05-2.55-2.3h1.55c.15.65.8 1.05 1.75 1.05s1.65-.4 1.65-1c0-.55-.4-.8-1.4-1.05l-.95-.2c-1.6-.3-2.4-1.05-2.4-2.2 0-1.2.9-2.05 2.35-2.25Z";

export function AutoPayIcon() {
  const { BLACK } = useColors();
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Path fillRule="evenodd" d={`${ARROWS}${DOLLAR}`} fill={BLACK} />
    </Svg>
  );
}

// A ring, and on each side two arcs that stand for its waves.
const HOT_SPOT =
  "M12 9a3 3 0 1 1 0 6a3 3 0 0 1 0-6Zm0 1.5a1.5 1.5 0 1 0 0 3a1.5 1.5 0 0 0 0-3ZM7.05 7.05 8.11 8.11a5.5 5.5 0 0 0 0 7.78L7.05 16.95a7 7 0 0 1 0-9.9ZM4.22 4.22 5.28 5.28a9.5 9.5 0 0 0 0 13.44L4.22 19.78a11 11 0 0 1 0-15.56ZM16.95 7.05a7 7 0 0 1 0 9.9L15.89 15.89a5.5 5.5 0 0 0 0-7.78ZM19.78 4.22a11 11 0 0 1 0 15.56L18.72 18.72a9.5 9.5 0 0 0 0-13.44Z";

/** Keeps its blue in both schemes, like the map that it stands on. */
export const OutageHotSpot = () => (
  <Svg width="24" height="24" viewBox="0 0 24 24" fill="none">
    <Path fillRule="evenodd" d={HOT_SPOT} fill="#009FDB" />
  </Svg>
);
