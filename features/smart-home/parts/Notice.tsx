import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms, type PictogramName } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { View } from "react-native";

interface NoticeProps {
  pictogram: PictogramName;
  title: string;
  message?: string;
  children?: ReactNode;
}

/** One thing to say, in the middle of the room that is left. */
export function Notice({ pictogram, title, message, children }: NoticeProps) {
  const styles = useStyles();
  const Pictogram = MyQuarvelPictograms[pictogram];
  return (
    <View style={styles.notice}>
      <Pictogram size={Space._7Xl} />
      <Text role="heading" styleName="headingLgBold" customStyle={styles.title} text={title} />
      {!!message && <Text styleName="bodyBaseRegular" customStyle={styles.message} text={message} />}
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  notice: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: Space.sm,
    paddingVertical: Space.xl,
  },
  title: { textAlign: "center" },
  message: { textAlign: "center", color: colors.textBodySubtle },
}));
