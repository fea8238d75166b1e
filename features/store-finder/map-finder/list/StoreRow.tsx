/*
 * Draws one store as a row that is a button: its name, a heart badge if it is the customer's own,
 * its status and its distance. The row keeps no state of its own, and a press hands the whole
 * record to `openStore`. Status and distance are left out when the record lacks them.
 */
import {
  OpenCloseLabels,
  type StoreListLabels,
  type StoreRecord,
  type StoreStatus,
} from "@quarvel/features/store-finder/names";
import { statusColor } from "@quarvel/features/store-finder/records";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  type ColorKey,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { memo } from "react";
import { Pressable, View } from "react-native";

interface StoreRowProps {
  store: StoreRecord;
  labels: StoreListLabels;
  isPreferred: boolean;
  openStore: (store: StoreRecord) => void;
}

/**
 * `memo` compares the props by identity, so a row is spared only while `store`, `labels` and
 * `openStore` stay the same objects.
 */
export const StoreRow = memo(function StoreRow({ store, labels, isPreferred, openStore }: StoreRowProps) {
  const styles = useStyles();
  // With large text `sideBySide` is left out, and the distance moves from beside the name to below
  // it.
  const isTextLarge = useIsTextLarge();
  // The distance is checked against undefined, so a store 0 miles away still shows its number.
  const { storeName, currentStoreStatus, distance } = store;
  return (
    <Pressable
      role="button"
      onPress={() => openStore(store)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.facts, !isTextLarge && styles.sideBySide]}>
        <View style={styles.words}>
          <View style={styles.name}>
            <Words styleName="headingXsMedium" text={storeName} />
            {isPreferred && <MyStoreBadge label={labels.preferredStoreLabel} />}
          </View>
          {currentStoreStatus && <StatusLine status={currentStoreStatus} />}
        </View>
        {distance !== undefined && (
          <Words styleName="headingXsMedium" text={`${distance} ${labels.distanceLabel ?? ""}`} />
        )}
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
    </Pressable>
  );
});

function MyStoreBadge({ label }: { label?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.badge}>
      <MyQuarvelIcons.HeartFilled size={IconSize._SM} colorKey="iconActive" />
      <Words styleName="bodySmMedium" color="textActive" text={label} />
    </View>
  );
}

/**
 * Found by the exact word, capitals included. "Closed" and unknown words have no entry and end up
 * as `textHeading`.
 */
const WORD_COLORS: Record<string, ColorKey> = {
  [OpenCloseLabels.OPEN_LABEL]: "textSuccess",
  [OpenCloseLabels.CLOSES_SOON_LABEL]: "textWarning",
};

function StatusLine({ status }: { status: StoreStatus }) {
  const colors = useColors();
  // The dot needs both parts: "Open" with "Closes at 9:00 p.m." gives "Open · Closes at 9:00
  // p.m.", and either one alone stands without it.
  const { currentStoreStatusLabel: word = "", currentStoreStatusText: when } = status;
  // A colour from the record wins. Without one, "Closing soon" gives `textWarning`.
  const color = statusColor(status, colors) ?? colors[WORD_COLORS[word] ?? "textHeading"];
  return (
    <Text styleName="bodySmRegular">
      <Text styleName="bodySmMedium" text={word} customStyle={{ color }} />
      {word && when && " · "}
      {when}
    </Text>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.md },
  pressed: { opacity: Opacity._80 },
  facts: { flex: 1, gap: Space._3Xs },
  sideBySide: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flexGrow: 1, flexShrink: 1, gap: Space._3Xs },
  name: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.xs },
  badge: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space._2Xs,
    paddingHorizontal: Space.xs,
    paddingVertical: Space._3Xs,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.uiListBackplateActive,
  },
}));
