import { PersonalAssistantIcon } from "@quarvel/features/call-assistant/figure";
import {
  type AssistantColors,
  ColorRGB,
  PersonalAssistantPreferencesNavigatorScreens as Step,
} from "@quarvel/features/call-assistant/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { buildVoiceExample } from "./choices";
import { AudioPlayer, InputColor, InputRadio } from "./controls";
import type { Option } from "./records";
import { StepPage } from "./StepPage";
import { useWizard } from "./useCustomizationNavigationHook";
import { useSave } from "./useSave";

const FIGURE_SIZE = 140;

export function PreferencesIntroScreen({ navigation }: ScreenProps<"INTRO">) {
  const { data, choices } = useWizard();
  const { button, ...step } = data.intro;
  const start = () => {
    reportClick(button.linkClick);
    navigation.navigate(Step.EDIT);
  };
  return (
    <StepPage
      step={step}
      figure={<PersonalAssistantIcon size={FIGURE_SIZE} editStateColor={choices.selectedColor} />}
      footer={<Button label={button.title} onPress={start} />}
    />
  );
}

/** The recording of the chosen voice; it ends with its page. */
function VoiceExample({ label }: { label: string }) {
  const { data, choices } = useWizard();
  const { HIGH_EMPHASIS } = useColors();
  const [isPlaying, setIsPlaying] = useState(false);
  const isFocused = useIsFocused();
  const uri = buildVoiceExample(choices.voiceGender, choices.voiceStyle, data.edit.voice?.examples);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another voice waits to be asked for
  useEffect(() => setIsPlaying(false), [uri, isFocused]);
  if (!uri) return null;
  return (
    <View style={styles.example}>
      <AudioPlayer
        key={uri}
        uri={uri}
        isPlaying={isPlaying}
        toggleIsPlaying={() => setIsPlaying(!isPlaying)}
      />
      <TextWithStyle
        text={label}
        styleName="bodyMedium"
        customStyle={[styles.words, { color: HIGH_EMPHASIS }]}
      />
    </View>
  );
}

/** A choice and its name; nothing where there is nothing to choose. */
function Field({ label, options, children }: { label: string; options?: Option[]; children: ReactNode }) {
  const { HIGH_EMPHASIS } = useColors();
  if (!options?.length) return null;
  return (
    <View style={styles.field}>
      <TextWithStyle text={label} styleName="subtitleMedium" customStyle={{ color: HIGH_EMPHASIS }} />
      {children}
    </View>
  );
}

export function PreferencesEditScreen({ navigation }: ScreenProps<"EDIT">) {
  const { data, choices, choose } = useWizard();
  const { voice, color, button, ...step } = data.edit;
  const colors = (color?.colorRadio ?? []).map(({ value, label }) => ({
    value,
    label,
    color: ColorRGB[value as AssistantColors] ?? ColorRGB.CYAN,
  }));
  const next = () => {
    reportClick(button.linkClick);
    navigation.navigate(Step.PLAY);
  };
  return (
    <StepPage
      step={step}
      figure={<PersonalAssistantIcon size={FIGURE_SIZE} editStateColor={choices.selectedColor} />}
      footer={<Button label={button.title} onPress={next} />}
    >
      {voice && (
        <>
          <Field label={voice.genderLabel} options={voice.genderRadio}>
            <InputRadio
              accessibilityLabel={voice.genderLabel}
              options={voice.genderRadio ?? []}
              value={choices.voiceGender}
              setValue={(voiceGender) => choose({ voiceGender })}
            />
          </Field>
          <Field label={voice.styleLabel} options={voice.styleRadio}>
            <InputRadio
              accessibilityLabel={voice.styleLabel}
              options={voice.styleRadio ?? []}
              value={choices.voiceStyle}
              setValue={(voiceStyle) => choose({ voiceStyle })}
            />
          </Field>
          <VoiceExample label={voice.exampleLabel} />
        </>
      )}
      {color && (
        <Field label={color.label} options={color.colorRadio}>
          <InputColor
            colors={colors}
            value={choices.selectedColor}
            setValue={(selectedColor) => choose({ selectedColor })}
          />
        </Field>
      )}
    </StepPage>
  );
}

/** The assistant as it was chosen, to be heard once more and then saved. */
export function PreferencesPlayScreen({ navigation }: ScreenProps<"PLAY">) {
  const { data, choices } = useWizard();
  const { button, saveFormResponse, ...step } = data.play;
  const save = useSave(saveFormResponse, () =>
    navigation.navigate(data.hasNameStep ? Step.NAME_ENTRY_POINT : Step.CONTACT_LIST),
  );
  const press = () => {
    reportClick(button.linkClick);
    void save.send(choices);
  };
  return (
    <StepPage
      step={step}
      figure={<PersonalAssistantIcon size={FIGURE_SIZE} editStateColor={choices.selectedColor} />}
      footer={<Button label={button.title} showSpinner={save.isSending} onPress={press} />}
    >
      <VoiceExample label={data.edit.voice?.exampleLabel ?? ""} />
    </StepPage>
  );
}

export function NameCustomizationEntryPoint({ navigation }: ScreenProps<"NAME_ENTRY_POINT">) {
  const { data, name } = useWizard();
  const { HIGH_EMPHASIS } = useColors();
  const { greeting = "[[name]]", changeButton, keepButton, ...step } = data.nameEntryPoint;
  return (
    <StepPage
      step={step}
      figure={<PersonalAssistantIcon size={FIGURE_SIZE} />}
      footer={
        <>
          <Button
            label={keepButton.title}
            onPress={() => {
              reportClick(keepButton.linkClick);
              navigation.navigate(Step.CONTACT_LIST);
            }}
          />
          <Button
            variant="secondary"
            label={changeButton.title}
            onPress={() => {
              reportClick(changeButton.linkClick);
              navigation.navigate(Step.NAME_CUSTOMIZATION);
            }}
          />
        </>
      }
    >
      <TextWithStyle
        text={greeting?.replace("[[name]]", () => name)}
        styleName="headingMedium"
        customStyle={[styles.greeting, { color: HIGH_EMPHASIS }]}
      />
    </StepPage>
  );
}

export function NameCustomization({ navigation }: ScreenProps<"NAME_CUSTOMIZATION">) {
  const { data, typedName, typeName } = useWizard();
  const name = typedName.trim();
  const {
    fieldLabel,
    maxLength,
    button,
    saveFormResponse,
    selectedName: _,
    ...step
  } = data.nameCustomization;
  const save = useSave(saveFormResponse, () => navigation.navigate(Step.CONTACT_LIST));
  const press = () => {
    reportClick(button.linkClick);
    void save.send({ name });
  };
  return (
    <StepPage
      step={step}
      footer={<Button label={button.title} showSpinner={save.isSending} disabled={!name} onPress={press} />}
    >
      <HeldWhileSent isSending={save.isSending}>
        <TextField
          label={fieldLabel}
          value={typedName}
          onChangeText={typeName}
          maxLength={maxLength}
          autoComplete="given-name"
          autoCorrect={false}
        />
      </HeldWhileSent>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  example: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  words: { flex: 1 },
  field: { gap: Spacing.XS },
  greeting: { textAlign: "center" },
});
