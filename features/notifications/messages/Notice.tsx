import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

interface NoticeProps {
  picture: ReactNode;
  title?: string;
  body?: string;
  testID: string;
  children?: ReactNode;
}

/** Stands where messages would, and says why there are none. */
export function Notice({ picture, title, body, testID, children }: NoticeProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.notice}>
      {picture}
      <Text styleName="headingLgBold" text={title} accessibilityRole="header" customStyle={styles.title} />
      <Text styleName="bodyBaseRegular" text={body} customStyle={styles.body} />
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.sm, padding: Space.lg },
  title: { color: colors.textHeading, textAlign: "center" },
  body: { color: colors.textBodySubtle, textAlign: "center", marginBottom: Space.sm },
}));
