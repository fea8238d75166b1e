import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

interface CheckupRowProps {
  icon: ReactNode;
  header?: string;
  message?: string;
  /** A link under the message. */
  children?: ReactNode;
}

export function CheckupRow({ icon, header, message, children }: CheckupRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {icon}
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={header} customStyle={styles.header} />
        <Text styleName="bodySmRegular" text={message} customStyle={styles.message} />
        {children}
      </View>
    </View>
  );
}

export function CheckupLink({ label, onPress }: { label?: string; onPress(): void }) {
  const styles = useStyles();
  return (
    <PressableSurface onPress={onPress} style={(pressed) => [styles.link, pressed && styles.pressed]}>
      <Text styleName="bodySmMedium" text={label} customStyle={styles.linkText} />
    </PressableSurface>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", gap: Space.sm, paddingVertical: Space.md },
  words: { flex: 1, gap: Space._3Xs },
  header: { color: colors.textHeading },
  message: { color: colors.textBodySubtle },
  // Its room to touch reaches into the row's inset.
  link: { minHeight: 44, marginBottom: -Space.sm, justifyContent: "center" },
  pressed: { opacity: Opacity._80 },
  linkText: { color: colors.textLink },
}));
