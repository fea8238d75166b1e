/*
 * Draws the head of an opened message: the title, and below it a row of channel badges that ends
 * with the time. The mail view and the text view share it, and it holds no state of its own.
 */
import { Badge } from "@quarvel/ui/design-system/badge";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { MessageCenterMessage } from "../answers";
import { wordFor } from "../messages";
import { getMessageDateTime } from "../times";

interface MessageHeadingProps {
  message: MessageCenterMessage;
  /**
   * Left out, the title has no line limit, as in the text view, where the heading scrolls along
   * with the body.
   */
  title?: string;
  /** Where the heading does not scroll, it must leave room. */
  titleLines?: number;
}

/** Title, time, and the channels that the message came through. */
export function MessageHeading({
  message: { channels = [], sentAt },
  title,
  titleLines,
}: MessageHeadingProps) {
  const styles = useStyles();
  // A channel that wordFor has no word for shows its own name, so it still gets a badge. The
  // channel is also the key, which assumes that none is listed twice. Without channels the row
  // holds the time alone.
  return (
    <View style={styles.heading}>
      <Text
        styleName="headingLgBold"
        accessibilityRole="header"
        text={title}
        numberOfLines={titleLines}
        customStyle={styles.title}
      />
      <View style={styles.details}>
        {channels.map((channel) => (
          <View key={channel}>
            <Badge
              variation="status"
              type="badgePrimarySuccess"
              upperCase={false}
              text={wordFor("channels", channel) ?? channel}
            />
          </View>
        ))}
        <Text styleName="bodyXsRegular" text={getMessageDateTime(sentAt)} customStyle={styles.date} />
      </View>
    </View>
  );
}

/**
 * The row wraps when the badges need more than one line, and the date may shrink so that a long
 * one stays within the width.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  heading: { gap: Space.xs, padding: Space.lg },
  title: { color: colors.textHeading },
  details: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: Space.xs },
  date: { flexShrink: 1, color: colors.textBodySubtle },
}));
