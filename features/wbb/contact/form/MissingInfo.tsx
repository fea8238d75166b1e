import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { BaseTextInput } from "@quarvel/ui/library/inputs/form";
import { Words } from "@quarvel/ui/page-pieces";
import { ScrollView, StyleSheet, View } from "react-native";
import { type MissingInfoScreenProps, useMissingInfoStep } from "../step";
import { useContactLabels } from "../texts";
import { ConsentCheckbox } from "./ConsentCheckbox";
import { FieldName, getFieldValidationProps } from "./fieldRules";
import { PrimaryPhoneManageSection } from "./PrimaryPhoneManageSection";
import { useMissingInfoForm } from "./useMissingInfoForm";

/** Asks only for what is missing. */
export function MissingInfo(screen: MissingInfoScreenProps<"MissingInfo">) {
  const label = useContactLabels();
  const { onButtonHeight } = useMissingInfoStep();
  const { control, asksForEmail, asksForPhone, phone, consent, isSaving, save } = useMissingInfoForm(screen);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <View accessible style={styles.words}>
        <Words isTitle styleName="headingLgBold" text={label("title")} />
        <Words styleName="bodyBaseRegular" color="textBodySubtle" text={label("description")} />
      </View>
      <HeldWhileSent isSending={isSaving}>
        <HiddenFromReplay>
          {asksForEmail && (
            <BaseTextInput
              control={control}
              name={FieldName.EMAIL}
              fieldTitle={label("emailInputTitle")}
              inputMode="email"
              autoComplete="email"
              autoCapitalize="none"
              autoCorrect={false}
              {...getFieldValidationProps(FieldName.EMAIL, label)}
            />
          )}
          {asksForPhone && <PrimaryPhoneManageSection control={control} {...phone} />}
        </HiddenFromReplay>
        <ConsentCheckbox {...consent} consentText={label("consentText")} />
      </HeldWhileSent>
      <View style={styles.end}>
        <View onLayout={({ nativeEvent }) => onButtonHeight(nativeEvent.layout.height)}>
          <Button label={label("saveButton")} showSpinner={isSaving} onPress={save} />
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: Space.lg, paddingHorizontal: Space.lg },
  words: { gap: Space.xs },
  end: { flexGrow: 1, justifyContent: "flex-end" },
});
