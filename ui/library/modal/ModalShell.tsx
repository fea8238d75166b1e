import {
  KeyboardAvoider,
  ModalWindow,
  pullToClose,
  Scrim,
  type StyleAboveKeyboard,
  useSheetMotion,
} from "@quarvel/ui/design-system/modal";
import type { ToastFunctions } from "@quarvel/ui/library/toast";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PanGesture } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { translate } from "./texts";

export interface ModalShellProps {
  isVisible: boolean;
  onBackdropPress?: () => void;
  /** The phone's back button, or Escape. */
  onBackButtonPress?: () => void;
  /** The content was pulled down and wants to be closed. */
  onSwipeComplete?: () => void;
  /** Keeps it open whatever the customer does, so that a failure finds it with all that was entered. */
  isSaving?: boolean;
  onModalShow?: () => void;
  onModalHide?: () => void;
  backdropColor?: string;
  backdropOpacity?: number;
  /** Where the content stands in the window: in the middle unless told otherwise. */
  style?: StyleProp<StyleAboveKeyboard>;
  contentStyle?: StyleProp<ViewStyle>;
  /** What the modal is about; browsers say it when the modal opens. */
  accessibilityLabel?: string;
  testID?: string;
  /** The setter of `useToastMessageInsideModal`: its owner can then show toasts inside this modal. */
  setToastMessagesFuncs?: (functions: ToastFunctions) => void;
}

/** A window over the app whose content rises into it. The content is given the gesture that pulls it down. */
export function ModalShell({
  isVisible,
  onBackdropPress,
  onBackButtonPress,
  onSwipeComplete,
  isSaving = false,
  onModalShow,
  onModalHide,
  backdropColor,
  backdropOpacity = 1,
  style,
  contentStyle,
  accessibilityLabel = translate("modalHeader.dialog"),
  testID,
  setToastMessagesFuncs,
  children,
}: ModalShellProps & { children: (pull: PanGesture) => ReactNode }) {
  const motion = useSheetMotion({
    isVisible,
    startingOpacity: 0,
    onShown: onModalShow,
    onHidden: onModalHide,
  });
  const unlessSaving = (close: (() => void) | undefined) => (isSaving ? undefined : close);
  return (
    <ModalWindow
      isVisible={motion.isDrawn}
      takesPresses={isVisible}
      onRequestClose={unlessSaving(onBackButtonPress)}
      accessibilityLabel={accessibilityLabel}
      toasts={{ toastMessagesFuncs: setToastMessagesFuncs }}
    >
      <View style={[StyleSheet.absoluteFill, { opacity: backdropOpacity }]}>
        <Scrim
          onPress={unlessSaving(onBackdropPress)}
          style={[motion.scrimStyle, backdropColor ? { backgroundColor: backdropColor } : undefined]}
        />
      </View>
      <KeyboardAvoider style={[styles.place, style]}>
        <Animated.View
          testID={testID}
          accessibilityViewIsModal
          onLayout={({ nativeEvent }) => motion.setSheetHeight(nativeEvent.layout.height)}
          style={[contentStyle, motion.sheetStyle]}
        >
          {children(pullToClose(motion.translateY, unlessSaving(onSwipeComplete)))}
        </Animated.View>
      </KeyboardAvoider>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ place: { flex: 1, justifyContent: "center", margin: 20 } });
