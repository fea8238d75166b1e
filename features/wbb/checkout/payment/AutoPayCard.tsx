import { createIdsMap } from "@quarvel/core/utils/pure";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { Pressable, StyleSheet, View } from "react-native";
import { text } from "../texts";

const autoPayCardTestIds = createIdsMap(["autoPayCard", "checkBox"], "AutoPay");

interface AutoPayCardProps {
  isOn: boolean;
  /** "$10.00", each month. */
  savings?: string;
  onToggle: (isOn: boolean) => void;
}

/** The price that was offered is for those who pay automatically. */
export function AutoPayCard({ isOn, savings, onToggle }: AutoPayCardProps) {
  const toggle = useUnlessHeld(() => onToggle(!isOn));
  const name = text("wbbCheckout.autopay");
  return (
    <Pressable
      testID={autoPayCardTestIds.autoPayCard}
      accessible={false}
      tabIndex={-1}
      onPress={toggle}
      style={styles.row}
    >
      <CheckBox
        testID={autoPayCardTestIds.checkBox}
        accessibilityLabel={name}
        selected={isOn}
        onPress={toggle}
      />
      <View style={styles.words}>
        <Words styleName="headingXsMedium" text={name} />
        {!!savings && (
          <Words
            styleName="bodySmRegular"
            color="textBodySubtle"
            text={text("wbbCheckout.autopayText", { amount: savings })}
          />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 44 },
  words: { flex: 1, gap: Space._3Xs },
});
