/*
 * Lays out an assistant screen as one column: the children take the free space, and a footer below
 * holds the caller's input with the legal disclaimer under it. Both parts sit inside the keyboard
 * avoider, so the whole column adapts to the keyboard, not the input alone.
 */
import { useAppSelector } from "@quarvel/core/store";
import { searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import { selectStaticCMSData } from "@quarvel/features/assistant/conversation";
import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { outOfReach } from "@quarvel/platform/accessibility";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

interface AssistantPageProps {
  input: ReactNode;
  /** Something lies over the page. */
  isCovered?: boolean;
  testID?: string;
  children: ReactNode;
}

/** What both screens share: content below the ribbon, and the input above the keyboard. */
export function AssistantPage({ input, isCovered = false, testID, children }: AssistantPageProps) {
  const styles = useStyles();
  // This padding goes on the wrapper around the children, not on the page, so the page's
  // background still runs up behind the ribbon.
  const paddingTop = useRibbonHeight();
  // The footer takes the larger of this inset and Space.sm, not their sum. With an inset of 0 it
  // still keeps Space.sm below the disclaimer.
  const { bottom } = useSafeAreaInsets();
  return (
    <View testID={testID} style={styles.page} {...outOfReach(isCovered)}>
      <KeyboardAvoider style={styles.fill}>
        <View style={[styles.fill, { paddingTop }]}>{children}</View>
        <ScreenFooter style={[styles.foot, { paddingBottom: Math.max(bottom, Space.sm) }]}>
          {input}
          <Disclaimer />
        </ScreenFooter>
      </KeyboardAvoider>
    </View>
  );
}

function Disclaimer() {
  const styles = useStyles();
  // The wording comes from the store's CMS data, not from the bundled texts, so the component
  // renders again when that data changes.
  const { legalDisclaimer } = useAppSelector(selectStaticCMSData);
  return (
    <Text
      testID={searchConversationUiTestIds.legalDisclaimer}
      styleName="legalRegular"
      text={legalDisclaimer}
      // It stays on the screen: at full size it would leave no room for the conversation.
      maxFontSizeMultiplier={1.3}
      customStyle={styles.disclaimer}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  fill: { flex: 1 },
  foot: { gap: Space.sm - Space._3Xs, paddingTop: Space.xs, paddingHorizontal: Space.lg },
  disclaimer: { textAlign: "center", color: colors.textLegalSubtle },
}));
