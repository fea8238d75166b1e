/*
 * Puts a progress line above a swipe button and fills it while the caller says that sending is
 * under way. The remaining props go to the swipe unchanged.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { SwipeTo, type SwipeToProps } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

interface SwipeToSendProps extends SwipeToProps {
  isSending: boolean;
  sendingText?: string;
}

/** A swipe that says so while its change is under way. */
export function SwipeToSend({ isSending, sendingText, ...swipe }: SwipeToSendProps) {
  // A live region is announced when its content changes, so the view stays mounted and only the
  // spinner and words come and go.
  return (
    <>
      <View aria-live="polite" style={styles.progress}>
        {isSending && (
          <>
            <LoadingIndicator variation="spinner" size={IconSize._MD} />
            <Words styleName="bodySmMedium" text={sendingText} />
          </>
        )}
      </View>
      <SwipeTo {...swipe} />
    </>
  );
}

const styles = StyleSheet.create({
  progress: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: Space.xs },
});
