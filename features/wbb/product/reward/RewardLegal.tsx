import { useAccessibilityFocus } from "@quarvel/core/utils/hooks";
import { Space } from "@quarvel/ui/design-system/tokens";
import { BackButton } from "@quarvel/ui/library/nav-buttons";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

/** The reward's terms, in the window that tells of it. */
export function RewardLegal({ onBackCallback, testID }: { onBackCallback?: () => void; testID?: string }) {
  const focused = useAccessibilityFocus<View>();
  return (
    <View ref={focused} testID={testID} style={styles.terms}>
      <BackButton onPress={() => onBackCallback?.()} />
      <Words isTitle styleName="headingXlBold" text={text("rewardLegalModal.termsConditions")} />
      <Words styleName="bodyBaseRegular" color="textBody" text={text("rewardLegalModal.longLegal")} />
    </View>
  );
}

const styles = StyleSheet.create({ terms: { gap: Space.md } });
