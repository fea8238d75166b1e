import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { WbbVideo } from "@quarvel/features/wbb/product";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

// Without their texts both cards take no room.

/** What the service reaches with a booster, in a film. */
export function ServiceCard() {
  const { upgradeTitle, boosterServiceVideo } = useTolerantWbbFeed()?.labels?.upgradeCard ?? {};
  return (
    <View>
      <View style={styles.title}>
        <Words isTitle isCentered styleName="headingLgBold" text={upgradeTitle} />
      </View>
      <WbbVideo data={boosterServiceVideo} shouldPlayVideo testID="wbbGatewayVideoContainerId" />
    </View>
  );
}

/** What becomes of the internet that the customer has there. */
export function ServiceReplacementCard() {
  const { cardTitle, cardSubtitle } = useTolerantWbbFeed()?.labels?.serviceReplacementCard ?? {};
  if (!cardTitle && !cardSubtitle) return null;
  return (
    <View accessible style={styles.words}>
      <Words styleName="bodySmMedium" text={cardTitle} />
      <Words styleName="bodySmRegular" color="textBodySubtle" text={cardSubtitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { padding: Space.lg },
  words: { gap: Space._2Xs },
});
