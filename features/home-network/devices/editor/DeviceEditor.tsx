/*
 * Draws the form in which a device's name and type are edited. One `useDeviceEditor` call supplies
 * the state and the rules, and the component lays out its result, so the name field, the type
 * picker and the save button work on the same form object. Typing goes through `form.setName`, a
 * choice through `form.setType`, and both the keyboard's done key and the button end in
 * `form.save`. While `form.isSending` holds, both inputs are disabled and the button shows its
 * spinner.
 */
import { DeviceIconPlate, Divider } from "@quarvel/features/home-network/cards";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Button } from "@quarvel/ui/design-system/button";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { ScrollView, View } from "react-native";
import { text } from "../texts";
import { DeviceTypeUpdate } from "./DeviceTypeUpdate";
import { EditDeviceNameAndTypeTestIds as ids } from "./testIds";
import { type Unchanged, useDeviceEditor } from "./useDeviceEditor";

interface DeviceEditorProps {
  device: NetworkDevice;
  ban: string;
  /**
   * What the request says for a field left as it was: `{}` leaves the field out, while empty
   * strings send it blank.
   */
  unchanged: Unchanged;
}

/**
 * The fields are filled from `device` on the first render only, so a later `device` prop does not
 * overwrite what is being typed. `EditorScreen` sets the device's `macId` as key, which is what
 * gives another device a fresh form.
 */
export function DeviceEditor({ device, ban, unchanged }: DeviceEditorProps) {
  const styles = useStyles();
  // `form.type.id` is empty when the device's type is not among the offered ones, and the icon
  // then falls back to the raw `device.type`. `form.nameProblem` takes the place of the hint below
  // the field as well as marking the field. `form.save` can hang on the done key unguarded because
  // it does nothing unless `form.canSave` holds.
  const form = useDeviceEditor(device, ban, unchanged);
  return (
    <KeyboardAvoider style={styles.page}>
      <ScrollView
        testID={ids.Container}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={useBottomPaddingStyle()}
      >
        <View style={styles.form}>
          <View style={styles.picture}>
            <DeviceIconPlate type={form.type.id || device.type} size={IconSize._4XL} />
          </View>

          <View testID={ids.EditDeviceInputcontainer} style={styles.section}>
            <Text
              styleName="headingSmMedium"
              accessibilityRole="header"
              testID={ids.EditDeviceHeader}
              text={text("homeDevices.editor.nameHeading")}
              customStyle={styles.heading}
            />
            <TextField
              label={text("homeDevices.editor.name")}
              value={form.name}
              onChangeText={form.setName}
              onSubmitEditing={form.save}
              returnKeyType="done"
              autoCorrect={false}
              disabled={form.isSending}
              isError={!!form.nameProblem}
            />
            <SpokenText
              isStatus
              fieldName={text("homeDevices.editor.name")}
              styleName="bodySmRegular"
              text={form.nameProblem || text("homeDevices.editor.nameHint")}
              customStyle={form.nameProblem ? styles.problem : styles.hint}
            />
          </View>

          <Divider />

          <View style={styles.section}>
            <Text
              styleName="headingSmMedium"
              accessibilityRole="header"
              testID={ids.EditDeviceLabel}
              text={text("homeDevices.editor.type")}
              customStyle={styles.heading}
            />
            <DeviceTypeUpdate
              options={form.options}
              selection={form.type}
              onSelect={form.setType}
              disabled={form.isSending}
            />
            <Text
              styleName="bodySmRegular"
              testID={ids.EditDeviceTypeDescription}
              text={text("homeDevices.editor.typeHint")}
              customStyle={styles.hint}
            />
          </View>

          <Button
            label={text("homeDevices.editor.save")}
            disabled={!form.canSave && !form.isSending}
            showSpinner={form.isSending}
            onPress={form.save}
          />
        </View>
      </ScrollView>
    </KeyboardAvoider>
  );
}

/**
 * `hint` and `problem` colour the same line below the name field, and only one of them is applied
 * at a time.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  form: { gap: Space.lg, padding: Space.lg },
  picture: { alignItems: "center" },
  section: { gap: Space.xs },
  heading: { color: colors.textHeading },
  hint: { color: colors.textBodySubtle },
  problem: { color: colors.textUrgent },
}));
