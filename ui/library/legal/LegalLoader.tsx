/*
 * Turns the states of `useLegalText` into one of four views: the drawn text, the caller's
 * placeholder, a spinner, or a message with a button that loads again. The caller supplies both
 * the loading function and the function that draws the result, so the same waiting and failing
 * serves different legal texts.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { translate } from "./texts";
import { useLegalText } from "./useLegalText";

type LegalLoaderProps = {
  load: () => Promise<unknown>;
  /** Stands in the text's place while it loads. */
  placeholder?: ReactNode;
  /**
   * Called once the text is there, so it need not handle a missing one.
   */
  children: (text: string) => ReactNode;
};

/** Waits for a legal text, draws it, or says that it did not come. */
export function LegalLoader({ load, placeholder, children }: LegalLoaderProps) {
  const { HIGH_EMPHASIS } = useColors();
  const { state, retry } = useLegalText(load);
  if (state.kind === "there") return children(state.text);
  // The placeholder covers loading alone. After a failure the message and the button appear even
  // if a placeholder was given, as otherwise nobody could try again.
  if (state.kind === "loading" && placeholder) return placeholder;
  return (
    <View style={styles.middle}>
      {state.kind === "loading" ? (
        <LoadingIndicator size={40} />
      ) : (
        <>
          <TextWithStyle
            text={translate("legal.notLoaded")}
            styleName="bodyRegular"
            customStyle={[styles.message, { color: HIGH_EMPHASIS }]}
          />
          <ButtonWithStyle variant="btnDefSecondary" text={translate("legal.tryAgain")} onPress={retry} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    flexGrow: 1,
    minHeight: 160,
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.M,
    padding: Spacing.L,
  },
  message: { textAlign: "center" },
});
