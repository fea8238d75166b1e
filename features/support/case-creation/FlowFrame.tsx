/*
 * Frames a step with a progress header on top and the step's content beneath, all inside a view
 * that makes room for the keyboard. The header gets its props passed straight through, while the
 * back arrow is this component's own and is laid over the header. Cancelling and going back are
 * left to the callbacks of whoever renders the frame.
 */
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ProgressBarHeader } from "@quarvel/ui/library/progress-header";
import { useIsFocused } from "@react-navigation/native";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { text } from "./texts";

interface FlowFrameProps {
  progress: number;
  /**
   * Left out where there is nothing to go back to; then no arrow is drawn and the bar isn't
   * shortened.
   */
  onBack?: () => void;
  onCancel: () => void;
  /**
   * Locks the back arrow as well as the header's cancel button.
   */
  cancelDisabled?: boolean;
  cancelText?: string;
  children: ReactNode;
}

/** One header over all steps, so that its bar runs from step to step. */
export function FlowFrame({
  onBack,
  cancelText = text("caseCreation.cancel"),
  children,
  ...header
}: FlowFrameProps) {
  const styles = useStyles();
  // Screens beneath others in a stack can stay mounted, so only the focused one renders the signs.
  const isFocused = useIsFocused();
  return (
    <KeyboardAvoider style={styles.frame}>
      {isFocused && <StatusBarSigns />}
      <View>
        <ProgressBarHeader
          {...header}
          headerText={cancelText}
          customProgressBarStyle={onBack && styles.shortBar}
        />
        {onBack && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={text("caseCreation.back")}
            disabled={header.cancelDisabled}
            onPress={onBack}
            style={styles.back}
          >
            <MyQuarvelIcons.ChevronLeft size={IconSize._MD} colorKey="iconLink" />
          </Pressable>
        )}
      </View>
      {children}
    </KeyboardAvoider>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  frame: { flex: 1, overflow: "hidden", backgroundColor: colors.uiRibbonBackgroundWhite },
  shortBar: { width: "60%", marginLeft: Space.xl },
  back: {
    position: "absolute",
    left: Space.xs,
    bottom: 0,
    width: Space._3Xl,
    height: Space._4Xl,
    alignItems: "center",
    justifyContent: "center",
  },
}));
