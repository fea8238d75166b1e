import type { ReactNode } from "react";
import { View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { ModalShell, type ModalShellProps } from "./ModalShell";

interface QuarvelRNModalProps extends ModalShellProps {
  /** Lets the whole content be pulled down. */
  swipeDirection?: "down";
  children?: ReactNode;
}

/** A modal with a backdrop, a swipe and toasts of its own. */
export function QuarvelRNModal({ swipeDirection, children, ...shell }: QuarvelRNModalProps) {
  return (
    <ModalShell {...shell}>
      {(pull) =>
        swipeDirection ? (
          <GestureDetector gesture={pull}>
            <View>{children}</View>
          </GestureDetector>
        ) : (
          children
        )
      }
    </ModalShell>
  );
}
