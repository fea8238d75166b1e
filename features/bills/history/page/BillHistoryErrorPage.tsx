/*
 * Lays out a centered notice of icon, heading and text, with room for an action beneath. The page
 * uses it for an account without bills and passes no children; the chosen bill's breakdown uses it
 * for a failed request and passes a retry button.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

interface NoticeProps {
  icon: ReactNode;
  title: string;
  description: string;
  children?: ReactNode;
}

/** Stands where bills or their charges would. */
export function BillHistoryErrorPage({ icon, title, description, children }: NoticeProps) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      {icon}
      <Text accessibilityRole="header" styleName="headingSmBold" text={title} customStyle={styles.title} />
      <Text styleName="bodySmRegular" text={description} customStyle={styles.description} />
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  column: { alignItems: "center", gap: Space.xs },
  title: { textAlign: "center", color: colors.textHeading },
  description: { textAlign: "center", color: colors.textBodySubtle },
}));
