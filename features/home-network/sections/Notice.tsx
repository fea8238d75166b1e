import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

export const NOTICE_PICTURE_SIZE = 96;

interface NoticeProps {
  picture: ReactNode;
  title?: string;
  text?: string;
  titleTestID?: string;
  textTestID?: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** A picture and a few words in the middle of a page: nothing here, under way, or done. */
export function Notice({ picture, title, text, titleTestID, textTestID, children }: NoticeProps) {
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      {picture}
      {!!title && (
        <Text
          styleName="headingLgBold"
          text={title}
          accessibilityRole="header"
          testID={titleTestID}
          customStyle={styles.title}
        />
      )}
      {!!text && (
        <Text styleName="bodyBaseRegular" text={text} testID={textTestID} customStyle={styles.text} />
      )}
      {children && <View style={styles.action}>{children}</View>}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.xs, padding: Space.lg },
  title: { marginTop: Space.md, textAlign: "center", color: colors.textHeading },
  text: { textAlign: "center", color: colors.textBodySubtle },
  action: { marginTop: Space.md },
}));
