/*
 * Draws the form's two inputs, the hints below the password and the message after a failed save.
 * Values, problems and the save belong to the form passed in; only matters of display are kept
 * here, namely whether the password is revealed and whether an input has been touched. Typing goes
 * through ManageWifiInput to the form, and the problem that comes back decides whether the input
 * looks wrong. The error of a failed save is put into words by its class and by how much was
 * saved.
 */
import { NotConfirmed } from "@quarvel/core/network";
import { refusalLine } from "@quarvel/frame/failure-words";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { TextField, type TextFieldProps } from "@quarvel/ui/design-system/text-field";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { useManageWifiLabels, useWifiLabels } from "./labels";
import { PasswordEye } from "./PasswordEye";
import { NotSaved } from "./saveWifi";
import { text } from "./texts";
import type { WifiForm } from "./useWifiForm";

/** Name and password, the hints under them, and what went wrong with the last save. */
export function WifiFields({ form, hints }: { form: WifiForm; hints: ReactNode }) {
  const { nameLabel, passwordLabel } = useManageWifiLabels();
  const { wifiActionErrorText } = useWifiLabels();
  const [isRevealed, setIsRevealed] = useState(false);
  // Lets Return in the name field move the focus to the password.
  const passwordInput = useRef<TextInput>(null);
  // Locks both inputs and the clear button during a save, so the text cannot change under it. The
  // eye stays usable.
  const shared = { disabled: form.state === "sending" };
  // On the name, submitBehavior “submit” reports Return without blurring the field, so the
  // keyboard stays up while the focus moves on. On the password, Return starts the save.
  return (
    <View style={styles.fields}>
      <ManageWifiInput
        {...form.name}
        {...shared}
        label={nameLabel}
        testID="wifiName"
        // A save takes every device off the network: Return only goes on.
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
        trailingIcon={
          form.name.value !== "" && (
            <Button
              type="icon"
              variant="frameless"
              icon={MyQuarvelIcons.Close}
              accessibilityLabel={text("wifiNetworks.clearName")}
              disabled={shared.disabled}
              onPress={() => form.name.onChangeText("")}
              testID="wifiName-clear"
            />
          )
        }
      />
      <View style={styles.password}>
        <HiddenFromReplay>
          <ManageWifiInput
            {...form.password}
            {...shared}
            label={passwordLabel}
            testID="wifiPassword"
            ref={passwordInput}
            returnKeyType="go"
            onSubmitEditing={form.save}
            secureTextEntry={!isRevealed}
            keepsIcon
            trailingIcon={
              <PasswordEye
                isRevealed={isRevealed}
                onPress={() => setIsRevealed(!isRevealed)}
                testID="wifiPassword-righticon"
              />
            }
          />
        </HiddenFromReplay>
        {hints}
      </View>
      {form.state === "failed" && (
        <InlineMessage
          isSpoken
          preset="urgent"
          message={failureText(form.error, wifiActionErrorText)}
          showBackplate
        />
      )}
    </View>
  );
}

/**
 * An unconfirmed save is dealt with first, because its outcome is unknown and no reason can be
 * given. For other errors the refusal's own line comes before the general label, which may be
 * empty.
 */
function failureText(error: unknown, notSaved = ""): string {
  if (error instanceof NotConfirmed) return text("wifiNetworks.unsure");
  // False unless the error is a NotSaved with a saved half. The value is part of a text key, so
  // each possible half needs its words under wifiNetworks.halfSaved.
  const half = error instanceof NotSaved && error.savedHalf;
  const why = refusalLine(error) ?? notSaved;
  return half ? `${why} ${text(`wifiNetworks.halfSaved.${half}`)}` : why;
}

/**
 * An input counts as broken when problem is anything but undefined, even an empty text.
 */
type ManageWifiInputProps = TextFieldProps & {
  problem?: string;
  /** A hidden mistake cannot be mended without the eye. */
  keepsIcon?: boolean;
};

/**
 * Typing or leaving the input marks it as visited for as long as it is mounted. A name typed and
 * then cleared therefore shows its problem, while the same empty input shows none before it is
 * touched.
 */
function ManageWifiInput({ problem, keepsIcon, trailingIcon, onChangeText, ...field }: ManageWifiInputProps) {
  const [isVisited, setIsVisited] = useState(false);
  // Save is off while a rule is broken, so the reason shows at once. Only a blank new field is spared.
  const isError = problem !== undefined && (isVisited || field.value !== "");
  // The caller's props are spread first, so they cannot turn correction or capitals back on, which
  // would alter a name or password that has to match to the letter. With an error the warning sign
  // replaces the trailing icon: the clear button goes, whereas the eye stays beside the sign
  // thanks to keepsIcon.
  return (
    <TextField
      {...field}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      isError={isError}
      supplementaryText={isError ? problem : undefined}
      onChangeText={(value) => {
        setIsVisited(true);
        onChangeText?.(value);
      }}
      onBlur={() => setIsVisited(true)}
      trailingIcon={
        <View style={styles.icons}>
          {isError && (
            <View testID={`${field.testID}-erroricon`} style={styles.error}>
              <MyQuarvelIcons.ExclamationCircleFilled size={IconSize._MD} colorKey="iconUrgent" />
            </View>
          )}
          {(keepsIcon || !isError) && trailingIcon}
        </View>
      }
    />
  );
}

/**
 * The negative margin moves the icons Space.sm further towards the input's right edge.
 */
const styles = StyleSheet.create({
  fields: { gap: Space.md },
  password: { gap: Space.xs },
  icons: { flexDirection: "row", alignItems: "center", marginRight: -Space.sm },
  error: { paddingHorizontal: Space.sm },
});
