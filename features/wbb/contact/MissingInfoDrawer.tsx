import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import type { SearchIdentityAnswer } from "@quarvel/features/wbb/feed";
import type { MissingInfoSuccessToastMsgs } from "@quarvel/features/wbb/names";
import { Modal } from "@quarvel/ui/design-system/modal";
import { useNavigationContainerRef } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { createGestureCloseLinkClickAnalyticIDs } from "./analyticsIds";
import { MissingInfoStackNav } from "./MissingInfoStackNav";
import { MissingInfoContext, type MissingInfoRoutes } from "./step";
import { useContactLabels } from "./texts";

interface MissingInfoDrawerProps {
  isVisible: boolean;
  /** What is known of the customer. */
  identity: SearchIdentityAnswer;
  analyticsPageIdOriginator: string;
  onClose: () => void;
  onSaved: (saved: MissingInfoSuccessToastMsgs) => void;
}

/** Asks for what is missing to reach the customer, over the page that wants to go on. */
export function MissingInfoDrawer({ isVisible, ...step }: MissingInfoDrawerProps) {
  const { linkClick } = useWbbAnalytics();
  const label = useContactLabels();
  const steps = useNavigationContainerRef<MissingInfoRoutes>();
  const [buttonHeight, setButtonHeight] = useState<number>();
  return (
    <Modal
      variation="bottomSheet"
      size="LARGE"
      isVisible={isVisible}
      accessibilityHeaderLabel={label("title")}
      // Each of its screens has the cross.
      customHeader={<View />}
      disableScroll
      footerHeight={buttonHeight}
      customContentViewStyle={styles.content}
      // What was typed would be lost by a press beside it.
      closesOnBackdrop={false}
      onCloseModal={step.onClose}
      // From the code it leads to the form, which still holds what was typed.
      onBackClose={() => (steps.current?.canGoBack() ? steps.goBack() : step.onClose())}
      onSwipeClose={() => {
        linkClick(createGestureCloseLinkClickAnalyticIDs(step.analyticsPageIdOriginator));
        step.onClose();
      }}
    >
      <MissingInfoContext value={{ ...step, onButtonHeight: setButtonHeight }}>
        <MissingInfoStackNav navigationRef={steps} />
      </MissingInfoContext>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
