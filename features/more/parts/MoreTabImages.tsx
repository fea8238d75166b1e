/*
 * Turns a row's `icon` string into a picture. The checks run in order: nothing for an empty value,
 * the drawn switch for `lock`, a design-system icon for a key in `DRAWINGS`, and otherwise a
 * remote image. A new server key has to be added to `DRAWINGS`, or it would be loaded as an
 * address.
 */
import { wholeAddress } from "@quarvel/ui/design-system/media";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useColors } from "@quarvel/ui/theme";
import { Image, View } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";
import { text } from "../texts";

/** The keys by which the server names a row's icon. */
const MoreTabIcons = {
  ALERT: "alert",
  STAR: "star",
  BOOK: "book",
  SETTINGS: "settings",
  EXPLORE_MORE: "exploreMore",
  LOCK: "lock",
  MORE_APP: "moreApp",
} as const;

/**
 * `LOCK` is absent because it is handled before the lookup. The key type is plain `string`, so a
 * server value can be looked up without a cast.
 */
const DRAWINGS = new Map<string, typeof MyQuarvelIcons.Bell>([
  [MoreTabIcons.ALERT, MyQuarvelIcons.Bell],
  [MoreTabIcons.STAR, MyQuarvelIcons.Star],
  [MoreTabIcons.BOOK, MyQuarvelIcons.Document],
  [MoreTabIcons.SETTINGS, MyQuarvelIcons.Gear],
  [MoreTabIcons.EXPLORE_MORE, MyQuarvelIcons.QuestionCircle],
  [MoreTabIcons.MORE_APP, MyQuarvelIcons.Apps],
]);

interface MoreTabImagesProps {
  icon?: string | null;
  size?: number;
  testID?: string;
}

/** What is no known key is the address of a picture. */
export function MoreTabImages({ icon, size = IconSize._MD, testID }: MoreTabImagesProps) {
  if (!icon) return null;
  // This sign keeps its own fixed size and test id; `size` and `testID` do not reach it.
  if (icon === MoreTabIcons.LOCK) return <Lock />;
  const Drawing = DRAWINGS.get(icon);
  if (Drawing) return <Drawing size={size} colorKey="iconNeutral" testID={testID} />;
  return (
    <Image
      aria-hidden
      testID={testID}
      source={{ uri: wholeAddress(icon) }}
      style={{ width: size, height: size }}
    />
  );
}

/** The sign for privacy choices: a switch with a check mark and a cross. */
function Lock() {
  // The outline starts at 0.6 and is 22.8 wide; with half of the 1.2 stroke on either side it
  // spans exactly 0 to 24, the width of the view box. An `rx` of 5.4 is half the height of 10.8,
  // which makes the ends round. The cross is drawn after the blue half, or it would be hidden
  // under it.
  const { BLUE, FULL_WIDTH_CARD } = useColors();
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={text("more.privacyChoices")}
      testID="lock_testID"
    >
      <Svg
        width={IconSize._MD}
        height={IconSize._MD}
        viewBox="0 0 24 24"
        fill="none"
        strokeWidth={1.2}
        strokeLinecap="round"
      >
        <Rect x={0.6} y={6.6} width={22.8} height={10.8} rx={5.4} stroke={BLUE} />
        <Path d="M13.2 6.6H18a5.4 5.4 0 0 1 0 10.8h-7.2Z" fill={BLUE} />
        <Path d="m4 12.2 1.8 1.8 3.4-4" stroke={BLUE} />
        <Path d="m15.5 10 4 4m0-4-4 4" stroke={FULL_WIDTH_CARD} />
      </Svg>
    </View>
  );
}
