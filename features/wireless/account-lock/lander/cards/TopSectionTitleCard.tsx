/*
 * Shows an emblem, a title and a subtitle for the account's lock. The status is settled first,
 * from the shared status query or else from the page's data, and then picks the icon and the
 * words. Since the query is the one that the lander's hook reads, this card and the swipe below it
 * can follow the same answer.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WalStatus } from "../../lock";
import { useGetWirelessAccountLockStatusQuery } from "../../state";
import { text } from "../../texts";
import type { TopSectionData } from "../cardData";

/** The header and its ribbon lie over the page's top. */
const HEADER_ROOM = 96;
/**
 * Sides of two circles around one centre. The first also sets the emblem's height, so the larger
 * must stay in front; each side serves as its ring's key, so the two must differ.
 */
const RING_SIDES = [168, 124];

/** The page's answer, on its dark band: whether the account is locked. */
export default function TopSectionTitleCard({ ban, status: sentStatus, words }: TopSectionData) {
  // A page that was on its way during a swipe tells the lock as it was.
  const { data } = useGetWirelessAccountLockStatusQuery();
  // If the page sent `Y` but the query now says `N` for this `ban`, `N` wins. An account missing
  // from the query's answer falls back to the sent status, and one without either is `UNKNOWN`.
  const status =
    data?.accounts?.find((account) => account.ban === ban)?.status ?? sentStatus ?? WalStatus.UNKNOWN;
  const { title, subTitle } = words?.[status] ?? {};
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  // `UNKNOWN` shares the open lock with `N`; the title tells them apart.
  const Icon = status === WalStatus.LOCKED ? MyQuarvelIcons.Lock : MyQuarvelIcons.Unlock;
  // The top inset comes on top of the header's room: 47 gives a padding of 143. An empty title
  // falls back to the app's text, as undefined does, whereas the subtitle has no substitute.
  return (
    <View style={[styles.card, { paddingTop: top + HEADER_ROOM }]}>
      <View style={styles.emblem}>
        {RING_SIDES.map((side) => (
          <View key={side} style={[styles.ring, { width: side, height: side }]} />
        ))}
        <View>
          <Icon size={64} colorKey="fixedGraysWhite" />
        </View>
      </View>
      <Text
        accessibilityRole="header"
        styleName="uiHeadingPage"
        text={title || text(`wirelessAccountLock.statuses.${status}`)}
        customStyle={styles.words}
      />
      <Text styleName="bodyBaseRegular" text={subTitle} customStyle={styles.words} />
    </View>
  );
}

/**
 * The rings are positioned absolutely, so they take no room and the emblem centres both on the
 * icon. Where they overlap, their faint colour adds up.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { alignItems: "center", gap: Space.xs, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
  emblem: { height: RING_SIDES[0], alignItems: "center", justifyContent: "center", marginBottom: Space.md },
  ring: {
    position: "absolute",
    borderRadius: BorderRadius.full,
    backgroundColor: colors.ilQuarvelBlue300,
    opacity: 0.16,
  },
  words: { textAlign: "center", color: colors.fixedGraysWhite },
}));
