/*
 * Draws one icon as a button for a modal's header. A table gives each icon type a spoken label and
 * a function that draws it; the component looks both up, prefers the caller's label and picks the
 * colour by whether the button is enabled. ModalActionHeader uses it for actions that name an icon
 * type.
 */
import { translate } from "@quarvel/core/i18n";
import { CustomClose } from "@quarvel/ui/design-system/message";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Opacity, useColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { type AccessibilityRole, Pressable, StyleSheet } from "react-native";
import { LeftArrowSVG, RightArrowSVG } from "./ArrowsSVG";
import { IconTypes } from "./iconTypes";
import { translate as translateOwn } from "./texts";

interface ModalActionProps {
  iconType: IconTypes;
  /**
   * Runs on a press of whichever icon is shown, not just the closing one.
   */
  cancelClick?: () => void;
  isEnabled?: boolean;
  /**
   * Replaces the table's label. An empty string counts as given, since only null and undefined
   * fall back.
   */
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  testID?: string;
}

/**
 * Both are functions because their results belong to a render: the label is translated when a
 * button needs it, not as the module loads, and the colour is known only there.
 */
type Look = { label: () => string; draw: (color: string) => ReactElement };

/**
 * A Record over the icon types, so a type added without an entry here fails to compile.
 */
const LOOKS: Record<IconTypes, Look> = {
  [IconTypes.CLOSE]: {
    label: () => translate("genericTexts.closeText"),
    draw: (color) => <CustomClose color={color} size={24} />,
  },
  [IconTypes.LEFT_ARROW]: {
    label: () => translate("headerIconsAccessibilitylabel.back"),
    draw: (color) => <LeftArrowSVG color={color} />,
  },
  [IconTypes.RIGHT_ARROW]: {
    label: () => translateOwn("modalHeader.next"),
    draw: (color) => <RightArrowSVG color={color} />,
  },
  [IconTypes.SHARE]: {
    label: () => translateOwn("modalHeader.share"),
    draw: (color) => <MyQuarvelIcons.Share color={color} size={24} />,
  },
};

/** The pressable icon of a modal's header. */
export function ModalAction({
  iconType,
  cancelClick,
  isEnabled = true,
  accessibilityLabel,
  accessibilityRole = "button",
  testID,
}: ModalActionProps) {
  const { HIGH_EMPHASIS, DISABLED } = useColors();
  const { label, draw } = LOOKS[iconType];
  return (
    <Pressable
      testID={testID}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel ?? label()}
      disabled={!isEnabled}
      onPress={cancelClick}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {draw(isEnabled ? HIGH_EMPHASIS : DISABLED)}
    </Pressable>
  );
}

/**
 * Larger than the icon of 24, which leaves room around it to touch.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: Opacity.L },
});
