/*
 * Fetches one card by name, reports that it was seen and lets it slip in after a pause. Loading
 * the module also registers the card's icon, under the same name that the status screen asks for.
 * `Entrance` mounts only once there is data, so its pause counts from the card's arrival and not
 * from the opening of the screen.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { registerCardIcon } from "@quarvel/frame/pages/card-factory/images";
import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import { SlimCard, type SlimCardProps } from "@quarvel/frame/pages/card-factory/slim-card";
import { useOriginalGetPageCardDataQuery } from "@quarvel/frame/pages/skeleton-page/api";
import { useFontScale } from "@quarvel/platform/appearance";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Durations, Spacing } from "@quarvel/ui/theme";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";

export const ADD_SERVICE_CARD = "SLIM_ADD_SERVICE_CARD";

registerCardIcon(ADD_SERVICE_CARD, ({ testID }) => (
  <View testID={testID}>
    <MyQuarvelIcons.PlusCircle colorKey="iconLink" size={IconSize._LG} />
  </View>
));

type AddServiceData = SlimCardProps & { positionIndex?: number };

/** One card of the server's, which slips in once the customer has read the news above it. */
export function SlimAddServiceCard({ cardName }: { cardName: string }) {
  // One name is asked for, so the first card is the one. A missing answer or an empty list gives
  // undefined, and nothing is drawn.
  const card = useOriginalGetPageCardDataQuery({ cardNames: [cardName], shouldUseGetCardsV2: true }).data
    ?.cards?.[0];
  const impression = card?.analytics?.impressionView;
  // Tied to the impression itself, so a rerender with the same one doesn't report it twice.
  useEffect(() => {
    if (impression) AnalyticsManager.sendRNImpression(impression);
  }, [impression]);

  const data = card?.data as AddServiceData | undefined;
  if (!data) return null;
  return (
    <Entrance>
      <SlimCard
        {...data}
        name={cardName}
        onPress={() =>
          SlimCardHandleClick(undefined, data.destLink, cardName, card?.analytics ?? {}, data.positionIndex)
        }
      />
    </Entrance>
  );
}

function Entrance({ children }: { children: ReactNode }) {
  // The height grows towards a fixed number, which must leave room for the whole card because the
  // overflow is hidden. Text above normal size needs more, hence 400 instead of 150; halfway
  // through, the limits are 200 and 75.
  const fullHeight = useFontScale() > 1 ? 400 : 150;
  const progress = useSharedValue(0);
  useEffect(() => {
    // Waits for one duration, then takes the same time again to go from 0 to 1.
    progress.value = withDelay(Durations["4XL"], withTiming(1, { duration: Durations["4XL"] }));
  }, [progress]);
  const style = useAnimatedStyle(() => ({ opacity: progress.value, maxHeight: progress.value * fullHeight }));
  return <Animated.View style={[styles.entrance, style]}>{children}</Animated.View>;
}

// The card brings the inset of a page with it.
const styles = StyleSheet.create({ entrance: { overflow: "hidden", marginHorizontal: -Spacing.L } });
