/*
 * Draws a warning icon beside a title and, where there is something to press, a text button that
 * loads again. The caller's `refetch` goes through `useHandleRefreshClicked`, which gives back
 * both the press handler and whether the button shows at all.
 */
import { useHandleRefreshClicked } from "@quarvel/core/utils/hooks";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, View } from "react-native";
import { WarningWithFillIcon } from "./WarningWithFillIcon";

interface ForYouErrorCardProps {
  refetch?: () => void;
  /**
   * Only decides whether the button reacts; a disabled button is still drawn.
   */
  refreshEnabled?: boolean;
  title?: string;
  buttonTxt?: string;
}

/**
 * Gives the hook a function to call where the caller has none, and the same one on each render.
 */
const nothing = () => {};

/** Stands in for an offer that could not be loaded. */
export function ForYouErrorCard(props: ForYouErrorCardProps) {
  const { refetch = nothing, refreshEnabled = false, title, buttonTxt } = props;
  const { showRefreshButton, handleRefreshClicked } = useHandleRefreshClicked(refetch);
  const { HIGH_EMPHASIS, BLUE } = useColors();
  // The button needs the hook's consent and a text. The `!!` turns an empty text into `false`,
  // since React Native refuses a bare string inside a `View`.
  return (
    <PageCard style={styles.row}>
      <View style={styles.icon}>
        <WarningWithFillIcon width={30} height={30} />
      </View>
      <View style={styles.texts}>
        <Text styleName="subtitleMedium" text={title} customStyle={{ color: HIGH_EMPHASIS }} />
        {showRefreshButton && !!buttonTxt && (
          <Pressable
            accessibilityRole="button"
            disabled={!refreshEnabled}
            hitSlop={Spacing.S}
            onPress={handleRefreshClicked}
          >
            <Text styleName="bodySmMedium" text={buttonTxt} customStyle={{ color: BLUE }} />
          </Pressable>
        )}
      </View>
    </PageCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  icon: { width: Spacing["3XL"], height: Spacing["3XL"], alignItems: "center", justifyContent: "center" },
  texts: { flex: 1, gap: Spacing["2XS"] },
});
