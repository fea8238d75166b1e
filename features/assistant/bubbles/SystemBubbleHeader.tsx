/*
 * Renders a row with an optional icon and a bold text that screen readers announce as a heading.
 * `hideIcon` is tested first, so `isAgent` chooses an icon only while one is shown. The caller's
 * style stands last in the list and so overrides the themed one.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, type TextStyle, View } from "react-native";
import { AgentIcon } from "./AgentIcon";
import { AssistantIcon } from "./AssistantIcon";
import { searchConversationUiTestIds } from "./testIds";

interface SystemBubbleHeaderProps {
  text: string;
  hideIcon?: boolean;
  isAgent?: boolean;
  customStyle?: StyleProp<TextStyle>;
}

/** Who speaks, above what is said. */
export function SystemBubbleHeader({ text, hideIcon, isAgent, customStyle }: SystemBubbleHeaderProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {!hideIcon && (isAgent ? <AgentIcon progress={1} /> : <AssistantIcon />)}
      <Text
        testID={searchConversationUiTestIds.headerText}
        accessibilityRole="header"
        styleName="headingMdBold"
        text={text}
        customStyle={[styles.text, customStyle]}
      />
    </View>
  );
}

/**
 * Row and text may both shrink, so a long heading wraps instead of overflowing.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: Space.sm },
  text: { flexShrink: 1, color: colors.textHeading },
}));
