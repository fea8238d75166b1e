/*
 * Shows a device's type in a pressable row and lets another be chosen in a bottom sheet. Only the
 * open or closed state lives here; the selection belongs to the caller, comes in as a prop and
 * goes back through `onSelect`. Pressing the row opens the sheet, choosing an option reports it
 * and closes the sheet, and closing it any other way reports nothing. The row and the options
 * share one icon component and one base style.
 */
import { DevicesIconType } from "@quarvel/features/home-network/cards";
import { Modal } from "@quarvel/ui/design-system/modal";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { text } from "../texts";
import type { DeviceTypeSelection } from "./deviceTypes";
import { EditDeviceNameAndTypeTestIds as ids } from "./testIds";

interface DeviceTypeUpdateProps {
  options: DeviceTypeSelection[];
  /**
   * Its `id` is empty for a type that is not offered: the row still shows the label, and no option
   * in the sheet is marked.
   */
  selection: DeviceTypeSelection;
  /**
   * Receives the whole option. No check is made here whether it is already the chosen one;
   * `useDeviceEditor` compares ids to decide what counts as a change.
   */
  onSelect: (selection: DeviceTypeSelection) => void;
  disabled: boolean;
}

/** A field that shows the device's kind, and the sheet in which another is chosen. */
export function DeviceTypeUpdate({ options, selection, onSelect, disabled }: DeviceTypeUpdateProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <DeviceTypeRow selection={selection} disabled={disabled} onPress={() => setIsChoosing(true)} />
      <DeviceTypeSheet
        isVisible={isChoosing}
        options={options}
        selection={selection}
        onClose={() => setIsChoosing(false)}
        onSelect={(chosen) => {
          // The choice is handed up before the sheet closes, so the sheet would stay open if
          // `onSelect` threw.
          onSelect(chosen);
          setIsChoosing(false);
        }}
      />
    </>
  );
}

/**
 * The label read aloud joins the heading and the current choice, so the chosen type is heard
 * without opening the sheet. When enabled, `disabled && styles.disabled` yields false, which React
 * Native skips in a style array.
 */
function DeviceTypeRow({
  selection,
  disabled,
  onPress,
}: Pick<DeviceTypeUpdateProps, "selection" | "disabled"> & { onPress: () => void }) {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={`${text("homeDevices.editor.type")}: ${selection.label}`}
      testID={ids.DeviceGroupContainer}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, styles.field, disabled && styles.disabled]}
    >
      <TypeIcon type={selection.id} />
      <Text styleName="bodyLgRegular" text={selection.label} customStyle={styles.label} />
      <MyQuarvelIcons.ChevronDown
        size={IconSize._MD}
        colorKey="iconLink"
        testID="editDeviceDetails_deviceTypeChevron"
      />
    </Pressable>
  );
}

/**
 * `disabled` is left out because it acts on the row, which is the only way to open the sheet.
 */
interface DeviceTypeSheetProps extends Omit<DeviceTypeUpdateProps, "disabled"> {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * The title is used twice: as the header of the sheet and as the spoken name of the radio group,
 * which needs a name of its own for screen readers.
 */
function DeviceTypeSheet({ isVisible, options, selection, onSelect, onClose }: DeviceTypeSheetProps) {
  const styles = useStyles();
  const title = text("homeDevices.editor.chooseType");
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      headerText={title}
      accessibilityCloseButtonLabel={text("homeDevices.editor.close")}
      onCloseModal={onClose}
    >
      <View role="radiogroup" aria-label={title} style={styles.list}>
        {options.map((option) => {
          // Compared by id and not by object: `useDeviceEditor` builds its options anew when it
          // renders, so a selection kept in state need not be the same object as the matching
          // option.
          const isChosen = option.id === selection.id;
          return (
            <ChoicePressable
              key={option.id}
              kind="radio"
              isOn={isChosen}
              testID={`deviceType_${option.id}`}
              onPress={() => onSelect(option)}
              style={[styles.row, isChosen && styles.chosen]}
            >
              <TypeIcon type={option.id} />
              <Text styleName="bodyBaseRegular" text={option.label} customStyle={styles.label} />
              {isChosen && <MyQuarvelIcons.Checkmark size={IconSize._MD} colorKey="iconActive" />}
            </ChoicePressable>
          );
        })}
      </View>
    </Modal>
  );
}

/**
 * This has to stay a component and not become a plain helper: it calls the `useColors` hook, which
 * must not run directly inside the `map` over the options.
 */
const TypeIcon = ({ type }: { type: string }) => (
  <DevicesIconType
    deviceGroup={type}
    deviceIconColor={useColors("iconNeutral")}
    width={IconSize._MD}
    height={IconSize._MD}
  />
);

/**
 * `row` is the base for both the field and the options; `field` and `chosen` are laid over it.
 * `flex: 1` on `label` takes up the free width and so pushes the chevron or the checkmark to the
 * end.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingHorizontal: Space.md,
    paddingVertical: Space.sm,
    borderRadius: BorderRadius._12,
  },
  field: {
    minHeight: Space._4Xl,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
    backgroundColor: colors.uiFormsBackplate,
  },
  disabled: { opacity: Opacity._60 },
  label: { flex: 1, color: colors.textHeading },
  list: { paddingHorizontal: Space.xs, paddingBottom: Space.md },
  chosen: { backgroundColor: colors.uiListBackplateActive },
}));
