/*
 * Renders a pressable line with the package name and address of the first home, and nothing when
 * fewer than two homes are given.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { AccountSelectorTextTestIds } from "./testIds";

export interface AccountDetails {
  /** The home in view stands first. */
  details?: { packageName?: string; address?: string }[];
}

/** Names the home in view, for a customer who has several. */
export function AccountSelectorText({
  accountDetails,
  onPress,
}: {
  accountDetails?: AccountDetails;
  onPress(): void;
}) {
  const styles = useStyles();
  // The second entry only proves that there is a choice; its contents are not shown.
  const [home, another] = accountDetails?.details ?? [];
  if (!home || !another) return null;
  // A missing part is filtered out before joining, so a home with only an address shows no stray
  // separator.
  return (
    <PressableSurface
      testID={AccountSelectorTextTestIds.button}
      onPress={onPress}
      style={(pressed) => [styles.line, pressed && styles.pressed]}
    >
      <Text
        styleName="bodySmMedium"
        text={[home.packageName, home.address].filter(Boolean).join("  •  ")}
        customStyle={styles.text}
      />
    </PressableSurface>
  );
}

/**
 * The minimum height keeps the line easy to hit although its text is small.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  line: { minHeight: 44, justifyContent: "center", marginHorizontal: Space.lg },
  pressed: { opacity: Opacity._80 },
  text: { color: colors.textLink },
}));
