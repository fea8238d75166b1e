/*
 * Draws the line that names the speaker of a message. Without an agent's name it shows the globe
 * and the brand name, otherwise a headphones badge, the agent's name and, unless the agent is
 * asynchronous, a specialist label. Colours come from the theme, apart from the badge's own blue
 * and white.
 */
import { chatColors, useThemeContext } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, FontFamily, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

interface ChatLogoProps {
  /** Empty when the bot speaks. */
  agentName?: string;
  /**
   * Left out counts as false, so the specialist label shows by default.
   */
  isAgentAsync?: boolean;
}

/** Who speaks. The name stands at the top, which leaves room for the time below it. */
export function ChatLogo({ agentName, isAgentAsync }: ChatLogoProps) {
  const { colors } = useThemeContext();
  const nameStyle = [styles.name, { color: colors.logoMessageColor }];
  // An empty name and a missing one are treated alike.
  if (!agentName) {
    return (
      <View style={styles.line}>
        <MyQuarvelIcons.QuarvelGlobe size={IconSize._LG} color={colors.linkTextColor} />
        <Text text="Quarvel" styleName="bodyXxsMedium" customStyle={nameStyle} />
      </View>
    );
  }
  // The badge is one accessible image with its own label, since the icon alone has no words. The
  // specialist label is nested in the name's text, so the two share one line and are cut off
  // together.
  return (
    <View style={styles.line}>
      <View accessible role="img" accessibilityLabel={text("chatBubbles.agent")} style={styles.agent}>
        <MyQuarvelIcons.Headphones size={20} color={chatColors.white} />
      </View>
      <Text numberOfLines={1} styleName="bodyXxsMedium" customStyle={nameStyle}>
        {agentName}
        {!isAgentAsync && (
          <Text
            text={text("chatBubbles.specialist")}
            styleName="bodyXxsRegular"
            customStyle={{ color: colors.textcolor }}
          />
        )}
      </Text>
    </View>
  );
}

/**
 * The name may shrink, so a long one is shortened instead of pushing past the row. The badge has
 * the globe's size, which keeps names aligned for both speakers.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "flex-start", gap: Space.xs },
  name: { flexShrink: 1, fontFamily: FontFamily.sansBold },
  agent: {
    width: IconSize._LG,
    height: IconSize._LG,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    backgroundColor: chatColors.blue,
  },
});
