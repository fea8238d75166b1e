import { useAfterReturn } from "@quarvel/core/store";
import { useReadAloud, useReadAtFocus } from "@quarvel/core/utils/hooks";
import { getErrorStatus } from "@quarvel/core/utils/pure";
import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { createContext, useContext, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { translate } from "./texts";

const PageReason = lazyComponent(() => import("./refusalWords").then((file) => file.PageReason));

/** Fetches the page again; given to whatever stands in place of one that failed. */
export const RetryContext = createContext<(() => void) | undefined>(undefined);

/** What the page failed with, for the same. */
export const FailureContext = createContext<unknown>(undefined);

interface PageErrorProps {
  title?: string;
  /** What it failed with: who may not see the page reads why. */
  error?: unknown;
  onRetry?: () => void;
  /** `onRetry` leads to another page: nobody is taken there without a press. */
  leadsOn?: boolean;
  testID?: string;
  buttonTestID?: string;
}

/** A whole page that could not be loaded. */
export function PageError({ title, leadsOn, testID, buttonTestID, ...props }: PageErrorProps) {
  const { textHeading } = useColors();
  const isTextLarge = useIsTextLarge();
  const retryPage = useContext(RetryContext);
  const failure = useContext(FailureContext);
  const { onRetry = retryPage, error = failure } = props;
  const words = title || translate("skeletonPage.notLoaded");
  useReadAloud(words);
  useRetryAfterReturn(leadsOn ? undefined : onRetry);
  return (
    <View {...spokenWhenShown} testID={testID} style={styles.page}>
      <MyQuarvelPictograms.ConnectionLost size={96} />
      <Text
        styleName="headingLgBold"
        text={words}
        accessibilityRole="header"
        customStyle={[styles.title, !isTextLarge && styles.narrow, { color: textHeading }]}
      />
      {getErrorStatus(error) === 403 && <PageReason error={error} />}
      {/* It stays after a refusal: it only reads, and the session, the right or a busy gateway may be back. */}
      {onRetry && (
        <Button
          variant="frameless"
          testID={buttonTestID}
          label={translate("skeletonPage.retry")}
          onPress={onRetry}
        />
      )}
    </View>
  );
}

/** What was refused in an ended session, or failed without a connection, needs no press once there is one again. */
function useRetryAfterReturn(retry: (() => void) | undefined) {
  const [isDue, setIsDue] = useState(false);
  useAfterReturn(() => setIsDue(true));
  const isSeen = useReadAtFocus((navigation) => isDue && (navigation?.isFocused() ?? true));
  // A page that loads anew by itself has taken this one's place by now.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each return
  useEffect(() => {
    if (!isSeen) return;
    setIsDue(false);
    retry?.();
  }, [isSeen]);
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: Space.md, padding: Space.xl },
  title: { textAlign: "center" },
  // Two even lines, instead of a full one and a last word.
  narrow: { maxWidth: 280 },
});
