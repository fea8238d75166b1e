/*
 * Lays out three shapes of product info: a single description, warnings with an icon beside their
 * words, and cards whose description is split into lines. Each component expects data of its own
 * shape and keeps no state. The list cards get their lines from cardLines, and both lists share
 * one spacing between their entries.
 */
import type { PdpInfoDescription, PdpInfoListCard, PdpInfoWarningCard } from "@quarvel/features/wbb/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { warningInfoIcon } from "@quarvel/ui/library/device";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { productTestIds as ids } from "../testIds";
import { cardLines } from "./infoData";

export const PdpInfoDescriptionCard = ({ data }: { data: PdpInfoDescription }) => (
  <Words
    testID={ids.pdpInfoDescriptionCardTestId}
    styleName="bodyBaseRegular"
    color="textBody"
    text={data.description}
  />
);

/**
 * The label is the key here, so two warnings must not carry the same one. An empty array still
 * leaves the container with its test ID.
 */
export const PdpInfoWarningCards = ({ data }: { data: PdpInfoWarningCard[] }) => (
  <View testID={ids.pdpInfoWarningCardsTestId} style={styles.cards}>
    {data.map(({ warningHeader, label, description }) => (
      <View key={label} style={styles.warning}>
        <Words styleName="bodyBaseRegular" text={warningHeader} />
        <View style={styles.row}>
          {warningInfoIcon()}
          <View style={styles.words}>
            <Words styleName="bodyBaseMedium" text={label} />
            <Words styleName="bodySmRegular" color="textBody" text={description} />
          </View>
        </View>
      </View>
    ))}
  </View>
);

/**
 * A missing description may go to cardLines as it is. Each finished line is its own key, so lines
 * have to differ within a card, as labels have to between cards.
 */
export const PdpInfoListCards = ({ data }: { data: PdpInfoListCard[] }) => (
  <View testID={ids.pdpInfoListCardsTestId} style={styles.cards}>
    {data.map(({ label, description }) => (
      <View key={label} style={styles.card}>
        <Words styleName="bodyBaseMedium" text={label} />
        {cardLines(description).map((line) => (
          <Words
            key={line}
            testID={ids.pdpInfoListCardDescriptionTestId}
            styleName="bodyBaseRegular"
            color="textBodySubtle"
            text={line}
          />
        ))}
      </View>
    ))}
  </View>
);

/**
 * The flex of words gives the text the width left beside the icon, so that long warnings wrap
 * instead of running past the edge.
 */
const styles = StyleSheet.create({
  cards: { gap: Space.lg },
  warning: { gap: Space.xs },
  row: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  card: { gap: Space._2Xs },
});
