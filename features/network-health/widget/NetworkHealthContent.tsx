/*
 * Lays out one tab of the rating: heart, explanation, location, the single metrics and, when
 * expanded, the feedback row. It keeps no state of its own but derives what it shows from health
 * and tab, above all from whether the chosen tab is the one that was rated. The compact and the
 * expanded view share it; expanded swaps the indicators and adds what only the larger view offers.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { Pressable, View } from "react-native";
import { type HealthTab, IndicatorType } from "../rating";
import { NetworkHealthContentTestId as ids } from "../testIds";
import { text } from "../texts";
import type { RatingOfPhone } from "../useRating";
import { ContentFeedback } from "./ContentFeedback";
import { HeartRating } from "./HeartRating";
import { ExpandedIndicator, StatusIndicator } from "./indicators";
import { LocationTouchable } from "./LocationTouchable";

interface NetworkHealthContentProps {
  health: RatingOfPhone;
  tab: HealthTab;
  expanded: boolean;
  isLocationsEnabled: boolean;
  onHeartPress?: () => void;
}

export function NetworkHealthContent({
  health,
  tab,
  expanded,
  isLocationsEnabled,
  onHeartPress,
}: NetworkHealthContentProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  const { state, rating, rgRebooting } = health;
  // useRating reports loading only while there is no rating to show, so a refresh leaves the
  // present score in place.
  const isLoading = state === "idle" || state === "loading";
  const noScore = rating?.noScore?.[tab];
  const isRated = rating?.tab === tab;
  // A rating for the other tab, or a tab marked displayNoScore, leaves this undefined and the
  // heart without a figure.
  const scoreText = isRated && !noScore?.displayNoScore ? rating.scoreText : undefined;
  const statuses = (isRated && rating.statuses) || [];
  // With a cellular rating and the internet tab chosen, isRated is false: the score goes, statuses
  // is empty and this is true. After a failure without a rating it stays false, since nothing is
  // known of either tab.
  const isNotConnected = state === "offline" || (rating !== undefined && !isRated);
  // The reason given for a missing score goes first, even on a tab that was not rated.
  const words = noScore?.displayNoScore ? noScore.displayText : isRated && rating.connectionText;

  return (
    <View testID={ids.container} style={styles.column}>
      {/* A larger target for what the bar under the widget offers to everybody. */}
      <Pressable onPress={onHeartPress} accessible={false} tabIndex={-1}>
        <HeartRating
          isLoading={isLoading}
          isBeating={state === "loading"}
          scoreText={scoreText}
          label={rating?.scoreLabel}
        />
      </Pressable>
      {isNotConnected && (
        <Text styleName="bodySmMedium" text={text("networkHealth.notConnected")} customStyle={styles.quiet} />
      )}
      <Text
        styleName="bodyBaseRegular"
        text={isLoading ? text("networkHealth.checking") : words}
        customStyle={styles.centred}
      />
      {rating && !isNotConnected && (
        <LocationTouchable isLocationsEnabled={isLocationsEnabled} mayAsk={expanded} />
      )}
      <View style={[styles.metrics, !expanded && !isStacked && styles.sideBySide]}>
        {statuses.map((status) => {
          // During a restart this entry's level is set aside: it counts as inactive and its label
          // gives way to the restarting text. Entries of other types are untouched.
          const isRestarting = rgRebooting && status.type === IndicatorType.RG_STATUS;
          const Indicator = expanded ? ExpandedIndicator : StatusIndicator;
          return (
            <Indicator
              key={status.id}
              networkStatus={status}
              isStatusActive={status.level !== undefined && !isRestarting}
              rgLabel={isRestarting ? text("networkHealth.restarting") : undefined}
            />
          );
        })}
      </View>
      {expanded && scoreText !== undefined && <ContentFeedback />}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  column: { gap: Space.xs },
  centred: { textAlign: "center" },
  quiet: { textAlign: "center", color: colors.textBodySubtle },
  metrics: { marginTop: Space.xs, rowGap: Space.md },
  sideBySide: { flexDirection: "row", flexWrap: "wrap" },
}));
