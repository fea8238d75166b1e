import { useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { View, type ViewProps } from "react-native";

interface SpokenProps extends ViewProps {
  /** What phones say. A browser reads what stands in the view. */
  words: string | undefined;
}

/** Holds what has become of a press, and has it said as soon as it stands there, or says something else. */
export function Spoken({ words, ...view }: SpokenProps) {
  useReadAloud(words);
  return <View {...spokenWhenShown} {...view} />;
}
