/*
 * Lists the items as rows and opens one shared tray with the steps of the item pressed. The hook
 * holds that item and the tray's visibility, so the rows themselves keep no state.
 */
import type { HowToCardData } from "@quarvel/features/trial/names";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { PageRow } from "../PageRow";
import { useHowTo } from "../useHowTo";
import { useIsTrialOver } from "../useTrialProgress";

/** Things to try next, each with its own few steps. */
export default function TryQuarvelHowToCard({ title, items = [] }: HowToCardData) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const { shown, isVisible, open, close } = useHowTo();
  // The hook stands before the || so that it is called on every render, even with an empty list.
  if (useIsTrialOver() || items.length === 0) return null;
  // In the tray, the close icon and the tray's own close request run the same function. Steps are
  // numbered from 1, as the index starts at 0: the first reads "1. " and then its text. The text
  // is also the key, so it must not repeat within an item.
  return (
    <View>
      <TextWithStyle
        styleName="headingMdBold"
        text={title}
        accessibilityRole="header"
        customStyle={[styles.title, { color: HIGH_EMPHASIS }]}
      />
      {items.map((item) => (
        <PageRow key={item.id} {...item} onPress={() => open(item)} />
      ))}
      <ModalTray
        isVisible={isVisible}
        title={shown?.title}
        leftAction={{ iconType: IconTypes.CLOSE, onPress: close }}
        modalCloseRequest={close}
        customChildStyle={styles.steps}
      >
        {shown?.steps?.map((step, index) => (
          <TextWithStyle
            key={step}
            styleName="bodyRegular"
            text={`${index + 1}. ${step}`}
            customStyle={{ color: MEDIUM_EMPHASIS }}
          />
        ))}
      </ModalTray>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: Spacing.L, marginVertical: Spacing.S },
  steps: { gap: Spacing.M, paddingTop: Spacing.M },
});
