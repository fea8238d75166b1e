import { useListItemAnimatedStyles } from "@quarvel/ui/design-system/list";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BorderRadius, BorderWidth, Motion, Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { areaCodeInputTestId } from "../names";
import { text } from "../texts";

interface AreaCodeInputProps {
  areaCodes: string[];
  value?: string;
  setValue: (areaCode: string) => void;
}

/** The area codes of a place, of which the customer takes one. */
export function AreaCodeInput({ areaCodes, value, setValue }: AreaCodeInputProps) {
  if (areaCodes.length === 0) return null;
  return (
    <Animated.View
      entering={FadeIn.duration(Motion.dur200)}
      exiting={FadeOut.duration(Motion.dur200)}
      role="radiogroup"
      aria-label={text("buyingNumber.areaCodes")}
      style={styles.list}
    >
      {areaCodes.map((areaCode) => (
        <AreaCodeInputItem
          key={areaCode}
          areaCode={areaCode}
          selected={areaCode === value}
          multiColumn={areaCodes.length > 1}
          onPress={() => setValue(areaCode)}
        />
      ))}
    </Animated.View>
  );
}

interface AreaCodeInputItemProps {
  areaCode: string;
  selected: boolean;
  multiColumn: boolean;
  onPress: () => void;
}

function AreaCodeInputItem({ areaCode, selected, multiColumn, onPress }: AreaCodeInputItemProps) {
  const { background } = useListItemAnimatedStyles(selected);
  return (
    <ChoicePressable
      kind="radio"
      isOn={selected}
      accessibilityLabel={areaCode}
      testID={areaCodeInputTestId.Item}
      onPress={onPress}
      style={multiColumn ? styles.half : styles.whole}
    >
      <Animated.View style={[styles.tile, background]}>
        <Words isCentered styleName="headingSmMedium" text={`(${areaCode}) ••• ••••`} />
      </Animated.View>
    </ChoicePressable>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: Space.xs },
  half: { width: "48.5%" },
  whole: { width: "100%" },
  tile: {
    alignItems: "center",
    justifyContent: "center",
    minHeight: 56,
    padding: Space.xs,
    borderWidth: BorderWidth.md,
    borderRadius: BorderRadius._16,
  },
});
