import { TextField } from "@quarvel/ui/design-system/text-field";
import { Space } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import type { NameProblem } from "./profile";
import { useProfileStyles } from "./styles";
import { text } from "./texts";

interface NameFieldProps {
  name: string;
  onChange(name: string): void;
  problem?: NameProblem;
}

export function NameField({ name, onChange, problem }: NameFieldProps) {
  return (
    <View style={{ gap: Space._2Xs }}>
      <TextField
        label={text("profiles.name")}
        value={name}
        onChangeText={onChange}
        isError={Boolean(problem)}
        autoCapitalize="words"
        returnKeyType="done"
      />
      {problem && <Problem message={text(`profiles.nameProblem.${problem}`)} />}
    </View>
  );
}

export function Problem({ message }: { message: string }) {
  return <SpokenText styleName="bodySmRegular" customStyle={useProfileStyles().urgent} text={message} />;
}
