import { MarkedText } from "@quarvel/features/support/marked-text";
import { type ElementProps, numberOf, textOf } from "@quarvel/frame/adaptive-cards";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { FloatingLabelInput } from "@quarvel/ui/library/inputs/form";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, useColors } from "@quarvel/ui/theme";
import { use, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ActionContext } from "./ActionContext";
import { daasCardIds, daasErrorMessage, elementTypes } from "./vocabulary";

const ALIGNMENTS = ["left", "center", "right"] as const;

export function TextBlock({ data }: ElementProps) {
  const { HIGH_EMPHASIS } = useColors();
  const fontSize = Math.max(numberOf(data.size) ?? FontSize.M, FontSize.XXS);
  const style = {
    fontSize,
    lineHeight: Math.round(fontSize * 1.4),
    color: textOf(data.color) ?? HIGH_EMPHASIS,
    textAlign: ALIGNMENTS.find((known) => known === data.textAlign) ?? "left",
  };
  return <MarkedText text={data.text} style={style} testID={daasCardIds.textField} />;
}

export function CardImage({ data }: ElementProps) {
  return (
    <RemoteImage
      uri={data.url ?? ""}
      resizeMode="contain"
      accessibilityLabel={textOf(data.altText)}
      fallback={<Remark text={daasErrorMessage.noImage} />}
      style={styles.image}
      testID={daasCardIds.imageField}
    />
  );
}

/** One of the app's pictograms, by its name. */
export function CardIcon({ data }: ElementProps) {
  const [, Pictogram] = Object.entries(MyQuarvelPictograms).find(([name]) => name === data.name) ?? [];
  return (
    <View style={styles.icon} testID={daasCardIds.imageField}>
      {Pictogram ? <Pictogram size={72} /> : <Remark text={daasErrorMessage.noIcon} />}
    </View>
  );
}

export function InputText({ data: { id = "", label, errorMessage, regex } }: ElementProps) {
  const { form } = use(ActionContext);
  const [value, setValue] = useState("");

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new form only means new errors, which must stay.
  useEffect(() => form?.change({ id, value, regex }), [id, value, regex]);

  return (
    <View testID={daasCardIds.inputField}>
      <FloatingLabelInput
        label={label}
        value={value}
        onChangeText={setValue}
        onBlur={() => form?.check(id)}
        error={form?.hasError(id)}
        errorMessage={errorMessage}
      />
    </View>
  );
}

export function ErrorComponent({ data: { type } }: ElementProps) {
  const { RED } = useColors();
  const { error, containerTypeError, typeMisMatchError } = daasErrorMessage;
  return (
    <View testID={daasCardIds.error}>
      <Remark text={error} color={RED} />
      <Remark
        text={elementTypes.includes(type) ? containerTypeError : `"${type}"" ${typeMisMatchError}`}
        color={RED}
      />
    </View>
  );
}

function Remark({ text, color }: { text: string; color?: string }) {
  const { MEDIUM_EMPHASIS } = useColors();
  return (
    <TextWithStyle
      text={text}
      styleName="bodySmRegular"
      customStyle={{ color: color ?? MEDIUM_EMPHASIS, textAlign: "center" }}
    />
  );
}

const styles = StyleSheet.create({
  image: { width: 160, height: 160, alignSelf: "center" },
  icon: { alignItems: "center" },
});
