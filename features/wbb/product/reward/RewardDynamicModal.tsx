/*
 * Shows a sheet with two faces: the reward with its buttons, and the legal text behind "Terms and
 * conditions". Which face is up is the sheet's own state, while being open belongs to the owner
 * through isVisible and onClose. Closing by the sheet, by swipe or by button runs through one
 * function that reports the click first.
 */
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import type { WbbLabels } from "@quarvel/features/wbb/feed";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Sheet } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  createCloseDrawerLinkClickAnalyticIDs,
  createCloseXLinkClickAnalyticIDs,
  createRewardBackArrowLinkClickAnalyticIDs,
} from "../analyticsIds";
import { rewardDynamicModalTestsIds as ids } from "../testIds";
import { text } from "../texts";
import { RewardLegal } from "./RewardLegal";

interface RewardDynamicModalProps {
  isVisible: boolean;
  labels?: NonNullable<WbbLabels["productDetailsPage"]>["rewardBanner"];
  /** The page that the window stands on. */
  analyticsPageId: string;
  /**
   * Has to turn isVisible off; the window doesn't hide itself.
   */
  onClose: () => void;
}

export function RewardDynamicModal({ isVisible, labels, analyticsPageId, onClose }: RewardDynamicModalProps) {
  const { linkClick } = useWbbAnalytics();
  // Set back to false only once the sheet has hidden, so the legal text doesn't flip to the reward
  // while the sheet is still leaving, and the next opening starts at the reward.
  const [isLegalShown, setIsLegalShown] = useState(false);

  // Takes the maker of the analytics ids, as a swipe is reported differently from the X. "Got it"
  // counts as the X.
  function close(idsOf: typeof createCloseXLinkClickAnalyticIDs) {
    linkClick(idsOf(analyticsPageId));
    onClose();
  }

  return (
    <Sheet
      isVisible={isVisible}
      accessibilityHeaderLabel={labels?.title}
      showGrabber
      onCloseModal={() => close(createCloseXLinkClickAnalyticIDs)}
      onSwipeClose={() => close(createCloseDrawerLinkClickAnalyticIDs)}
      onModalHide={() => setIsLegalShown(false)}
    >
      {isLegalShown ? (
        <RewardLegal
          testID={ids.rewardLegal}
          onBackCallback={() => {
            // Back is reported too but stays in the sheet: it changes the face and doesn't call
            // onClose.
            linkClick(createRewardBackArrowLinkClickAnalyticIDs(analyticsPageId));
            setIsLegalShown(false);
          }}
        />
      ) : (
        <View testID={ids.reward}>
          <Notice pictogram="Gift" title={labels?.title} description={labels?.description}>
            <View style={styles.buttons}>
              <Button
                variant="frameless"
                label={text("rewardLegalModal.termsConditions")}
                onPress={() => setIsLegalShown(true)}
              />
              <Button
                testID={ids.closeButton}
                label={text("wbbProduct.gotIt")}
                onPress={() => close(createCloseXLinkClickAnalyticIDs)}
              />
            </View>
          </Notice>
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ buttons: { alignSelf: "stretch", gap: Space.xs, paddingTop: Space.md } });
