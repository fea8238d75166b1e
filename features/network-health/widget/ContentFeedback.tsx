/*
 * Asks whether the score matches what the customer expected and reports the thumb pressed as a
 * link click. The answer goes to analytics alone; nothing is kept here, so the row looks the same
 * after a press and each further press sends another event.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

/**
 * Each word is both the React key and the last part of a text key, such as
 * networkHealth.feedback.yes, so as const keeps them literal for the lookup.
 */
const ANSWERS = [
  { word: "yes", icon: MyQuarvelIcons.ThumbsUp, linkName: "NetworkHealthFeedbackThumbsUp" },
  { word: "no", icon: MyQuarvelIcons.ThumbsDown, linkName: "NetworkHealthFeedbackThumbsDown" },
] as const;

export const ContentFeedback = () => (
  <View style={styles.row}>
    <Text
      styleName="bodySmRegular"
      text={text("networkHealth.feedback.question")}
      customStyle={styles.question}
    />
    {ANSWERS.map(({ word, icon, linkName }) => (
      <Button
        key={word}
        type="icon"
        size="small"
        variant="secondary"
        icon={icon}
        accessibilityLabel={text(`networkHealth.feedback.${word}`)}
        onPress={() =>
          AnalyticsManager.sendRNLinkClick({
            linkName,
            linkPosition: LinkPosition.BODY,
            linkDestinationUrl: "",
          })
        }
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, marginTop: Space.md },
  question: { flex: 1 },
});
