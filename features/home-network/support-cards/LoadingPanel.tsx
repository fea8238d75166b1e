/*
 * Stacks a text, which may be missing, above the looping dots, with colours and spacing from the
 * design tokens.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { LoadingDots } from "./LoadingDots";

export function LoadingPanel({ title }: { title?: string }) {
  const styles = useStyles();
  return (
    <View testID="loadingPanel" style={styles.panel}>
      <Text styleName="bodyXsRegular" text={title} testID="loadingPanelText" customStyle={styles.title} />
      <LoadingDots testID="LoadingPanelLottie" style={styles.dots} />
    </View>
  );
}

/**
 * A `const` below its user works because the panel calls it only when it renders, after the module
 * has loaded.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  panel: { gap: Space.lg, paddingVertical: Space._3Xl },
  title: { textAlign: "center", color: colors.textBodySubtle },
  dots: { width: "100%", height: 20 },
}));
