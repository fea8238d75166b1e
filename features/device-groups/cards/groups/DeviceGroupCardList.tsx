/*
 * Shows a home's device groups as a row of cards to swipe through, under a heading with a link for
 * making another group. What appears below the heading depends on the gateway status and the
 * number of groups: the offline card, a lone create card, or the group cards followed by the
 * create card. The `source` screen sets the heading's colours and how a group's management screen
 * is opened.
 */
import {
  type HomeGroups,
  openGroupManagement,
  startNewGroup,
  useRGStatus,
} from "@quarvel/features/device-groups/actions";
import { SourceScreenForAnalytics } from "@quarvel/features/device-groups/names";
import { useWindowSize } from "@quarvel/platform/appearance";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ScrollView, StyleSheet, View } from "react-native";
import { RGOfflineCard } from "../infoCards";
import { CreateNewDeviceGroup } from "./CreateNewDeviceGroup";
import { DeviceGroupItemCard } from "./DeviceGroupItemCard";

/**
 * Keeps cards from growing too wide on large windows. If the spaces taken off below came to 72, a
 * window of 390 would give cards of 318, while one of 600 would give 420 and not 528.
 */
const MAX_CARD_WIDTH = 420;

interface DeviceGroupCardListProps {
  home: HomeGroups;
  source: SourceScreenForAnalytics;
}

export function DeviceGroupCardList({ home, source }: DeviceGroupCardListProps) {
  const { ban, groups, labels, rgStatus } = home;
  const colors = useColors();
  // Offline outranks everything else: it hides the create link and replaces the list even when
  // there are groups. `isRebooting` merely changes what the offline card says.
  const { isRGStatusOffline, isRebooting } = useRGStatus(ban, rgStatus);
  // The next card looks in from the edge.
  const width = Math.min(useWindowSize().width - Space.lg - 2 * Space.md, MAX_CARD_WIDTH);
  // That tab has a blue band, and a switcher which its management screen follows.
  const isOnLander = source === SourceScreenForAnalytics.ACTIVITY_LANDER;
  // The lander's band needs white for both heading and link. The same flag makes the cards pass
  // undefined in place of `ban` to `openGroupManagement`, since there the management screen
  // follows the switcher; from other screens the home has to be named.
  const [headingColor, linkColor] = isOnLander
    ? [colors.fixedGraysWhite, colors.fixedGraysWhite]
    : [colors.textHeading, colors.textLink];
  // Shared by the heading's link and the create card, so both start a group with the same home and
  // source.
  const create = () => startNewGroup(home, source);
  // Placed in one of two spots: alone when there are no groups, or last in the row, inside a
  // wrapper as wide as a group card so that snapping still fits.
  const createCard = <CreateNewDeviceGroup label={labels.createNewGroup} onPress={create} />;

  return (
    <View>
      <View style={[styles.inset, styles.eyebrow]}>
        <Text
          role="heading"
          aria-level={2}
          styleName="uiHeadingSection"
          text={labels.deviceGroupsHeader}
          customStyle={{ color: headingColor }}
        />
        {!isRGStatusOffline && (
          <PressableSurface onPress={create} style={(pressed) => [styles.create, pressed && styles.pressed]}>
            <MyQuarvelIcons.Plus size={IconSize._SM} color={linkColor} />
            <Text styleName="bodySmMedium" text={labels.createGroup} customStyle={{ color: linkColor }} />
          </PressableSurface>
        )}
      </View>
      {isRGStatusOffline || groups.length === 0 ? (
        <View style={styles.inset}>
          {isRGStatusOffline ? <RGOfflineCard labels={labels} isRebooting={isRebooting} /> : createCard}
        </View>
      ) : (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          snapToInterval={width + Space.md}
          decelerationRate="fast"
          contentContainerStyle={[styles.inset, styles.cards]}
        >
          {groups.map((group, index) => (
            <DeviceGroupItemCard
              key={group.id}
              {...{ group, labels, width }}
              onPress={() => openGroupManagement(index, isOnLander ? undefined : ban)}
            />
          ))}
          <View style={{ width }}>{createCard}</View>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The `gap` of `cards` and the list's `snapToInterval` belong together: the interval is one card
 * plus one `Space.md`, so changing the gap alone would make the row stop further off its mark with
 * each card. The 44 in `eyebrow` matches that of `create`, which keeps the heading row from
 * shrinking when the link is hidden.
 */
const styles = StyleSheet.create({
  inset: { paddingHorizontal: Space.lg },
  eyebrow: {
    minHeight: 44,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    // A heading that stands alone would else hang at the top.
    alignContent: "center",
    justifyContent: "space-between",
    columnGap: Space.md,
    marginBottom: Space._2Xs,
  },
  create: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  pressed: { opacity: Opacity._80 },
  // Room for the cards' shadows.
  cards: { gap: Space.md, paddingBottom: Space.xs },
});
