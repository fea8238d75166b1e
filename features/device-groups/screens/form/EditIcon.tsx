/*
 * Shows a group's picture with a pencil badge and owns the open or closed state of the sheet that
 * changes it. The picture itself belongs to the caller: a saved choice goes out through
 * onIconChange and comes back as the icon prop.
 */
import { AppIllustrationIcon } from "@quarvel/features/device-groups/cards";
import { DEFAULT_GROUP_IMAGE, type GroupLabels } from "@quarvel/features/device-groups/names";
import { EDIT_MASK, notchedOutline } from "@quarvel/features/device-groups/outlines";
import { Mask } from "@quarvel/platform/mask";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { DeviceGroupImageModal } from "./DeviceGroupImageModal";

/**
 * Worked out once when the module loads, since it depends on a constant. The picture is drawn at
 * the width of the same mask, so the two have to change together.
 */
const OUTLINE = notchedOutline(EDIT_MASK);

interface EditIconProps {
  /**
   * When undefined, the default picture stands in, both on the button and as the chooser's
   * starting choice.
   */
  icon?: string;
  labels: GroupLabels;
  disabled: boolean;
  onIconChange(icon: string): void;
}

/** The group's picture; a press on it opens the chooser. */
export function EditIcon({ icon = DEFAULT_GROUP_IMAGE, labels, disabled, onIconChange }: EditIconProps) {
  const styles = useStyles();
  const [isChoosing, setIsChoosing] = useState(false);

  return (
    <View style={styles.place}>
      <Pressable
        role="button"
        aria-label={labels.changeImage}
        disabled={disabled}
        onPress={() => setIsChoosing(true)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Mask path={OUTLINE}>
          <AppIllustrationIcon iconName={icon} labels={labels} size={EDIT_MASK.width} />
        </Mask>
        <View style={styles.pencil}>
          <MyQuarvelIcons.Pencil size={IconSize._MD} colorKey="uiButtonsPrimaryText" />
        </View>
      </Pressable>
      <DeviceGroupImageModal
        isVisible={isChoosing}
        icon={icon}
        labels={labels}
        onClose={() => setIsChoosing(false)}
        onSave={(chosen) => {
          // The sheet does not close itself on Save, so it is closed here before the caller learns
          // of the choice.
          setIsChoosing(false);
          onIconChange(chosen);
        }}
      />
    </View>
  );
}

/**
 * The pencil lies beside the Mask and not within it, so the outline does not cut it. Its negative
 * offsets push it slightly past the picture's lower right corner.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { alignItems: "center" },
  pressed: { opacity: Opacity._80 },
  pencil: {
    position: "absolute",
    right: -Space._2Xs,
    bottom: -Space._2Xs,
    padding: Space.xs,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.uiButtonsPrimaryBg,
  },
}));
