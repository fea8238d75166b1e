/*
 * Draws a pill with a label, an optional icon and an optional cross. `Chip` and `ChoiceChip` both
 * end in `Pill` and differ in where the choice comes from: `Chip` gets its state, press handler
 * and styles from `useChipLogic`, while `ChoiceChip` takes the choice from its owner and only the
 * styles from `useChipStyles`. The role follows from that, a checkbox for one and a radio for the
 * other.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Pressable, StyleSheet, View } from "react-native";
import { chipDismissButtonTestId, chipImageTestId, chipLabelTestId } from "./chipTestIds";
import { translate } from "./texts";
import { type ChipState, useChipLogic, useChipStyles } from "./useChipLogic";

type ChipProps = {
  label: string;
  iconName?: string;
  isSelected?: boolean;
  /**
   * Told the state that the press leads to, not the one before it.
   */
  onPress?: (state: ChipState) => void;
  /** Gives the chip a cross with which it is taken away. */
  onDismiss?: () => void;
  testID?: string;
};

/** A small pill that is chosen or not. */
export function Chip({ isSelected, onPress, ...rest }: ChipProps) {
  // `isSelected` and `onPress` are taken out of `rest`, so spreading it last cannot replace what
  // the hook returns.
  return <Pill kind="checkbox" {...useChipLogic({ isSelected, onPress })} {...rest} />;
}

/**
 * `onDismiss` is not picked, so a chip of this kind has no cross.
 */
interface ChoiceChipProps extends Pick<ChipProps, "label" | "iconName" | "testID"> {
  isChosen: boolean;
  onPress: () => void;
  disabled?: boolean;
}

/** One chip of several: their owner knows which is chosen. */
export function ChoiceChip({ isChosen, ...rest }: ChoiceChipProps) {
  return <Pill kind="radio" isSelected={isChosen} {...useChipStyles(isChosen)} {...rest} />;
}

/**
 * The style fields and the press handler are typed by what `useChipLogic` returns. The `onPress`
 * of `ChipProps` is dropped because it expects a state, whereas a pill only reports the press.
 */
interface PillProps extends Omit<ChipProps, "onPress">, ReturnType<typeof useChipLogic> {
  kind: "checkbox" | "radio";
  isSelected: boolean;
  disabled?: boolean;
}

/**
 * The cross stands beside the pressable choice and not inside it, so each has its own press, role
 * and label. The choice widens its touch area only upwards and downwards; sideways it would reach
 * over the cross.
 */
function Pill({ kind, label, iconName, disabled, onPress, onDismiss, testID, ...chip }: PillProps) {
  // The icon and the cross share this colour, so both follow the state.
  const { color } = chip.selectedIconStyle;
  return (
    <View
      style={[
        styles.chip,
        chip.isSelected && styles.inPlaceOfBorder,
        chip.selectedChipStyle,
        disabled && styles.disabled,
      ]}
    >
      <ChoicePressable
        kind={kind}
        isOn={chip.isSelected}
        disabled={disabled}
        accessibilityLabel={label}
        onPress={onPress}
        hitSlop={{ top: Space._2Xs, bottom: Space._2Xs }}
        testID={testID}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
      >
        {iconName && (
          <MyQuarvelIconByName name={iconName} size={IconSize._SM} color={color} testID={chipImageTestId} />
        )}
        <Text
          text={label}
          styleName="bodySmMedium"
          testID={chipLabelTestId}
          customStyle={[styles.label, chip.selectedTextStyle]}
        />
      </ChoicePressable>
      {onDismiss && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate("chip.remove", { label })}
          onPress={onDismiss}
          hitSlop={Space._2Xs}
          testID={chipDismissButtonTestId}
          style={({ pressed }) => [styles.dismiss, pressed && styles.pressed]}
        >
          <MyQuarvelIconByName name="Close" size={IconSize._SM} color={color} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * `inPlaceOfBorder` pads a chosen pill by a border's width, which holds its size only while the
 * unchosen style draws a border equally wide. `choice` and `label` may both shrink, so a long
 * label gives way within the full width and leaves room for the cross. The negative margin of
 * `dismiss` draws the cross into the padding at the end of the choice.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    minHeight: 36,
    maxWidth: "100%",
    borderRadius: BorderRadius.full,
  },
  inPlaceOfBorder: { padding: BorderWidth.md },
  choice: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingVertical: Space._2Xs,
    paddingHorizontal: Space.md,
  },
  pressed: { opacity: Opacity._80 },
  disabled: { opacity: Opacity._60 },
  label: { flexShrink: 1 },
  dismiss: { padding: Space.xs, marginLeft: -Space.sm, marginRight: Space._2Xs },
});
