import { usePrevious, useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { isWeb } from "@quarvel/platform/device";
import { View, type ViewProps } from "react-native";

interface SpokenProps extends ViewProps {
  /** What phones say. A browser reads what stands in the view. */
  words: string | undefined;
  /** Stood there before the press, too: only its changes are said. */
  isStatus?: boolean;
}

/** Holds what has become of a press, and has it said as soon as it stands there, or says something else. */
export function Spoken({ words, isStatus = false, ...view }: SpokenProps) {
  useReadAloud(useNews(words, isStatus));
  return <View {...(isStatus ? isWeb && { "aria-live": "polite" } : spokenWhenShown)} {...view} />;
}

/** The words that are to be said now: of a status only those that have taken the place of others. */
export function useNews(words: string | undefined, isStatus: boolean): string | undefined {
  const before = usePrevious(words);
  return !isStatus || (before !== undefined && before !== words) ? words : undefined;
}
