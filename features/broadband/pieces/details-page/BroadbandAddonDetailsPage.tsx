/*
 * Shows one skeleton page inside a full modal. The logic hook passes the page's id and name
 * straight through, holds the modal's visibility and supplies the single close action. The outer
 * view stays transparent, while the inner one paints the card colour behind whatever the skeleton
 * page draws. The redirect to the main page goes to the navigator directly, so it does not run
 * that close action.
 */
import { BroadbandAddonDetailsPageSkeletonLoader } from "@quarvel/features/broadband/placeholder";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { ModalFull } from "@quarvel/ui/library/modal";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BroadbandAddonDetailsErrorPage } from "./BroadbandAddonDetailsErrorPage";
import {
  type BroadbandAddonDetailsPageProps,
  useBroadbandAddonDetailsPageLogic,
} from "./useBroadbandAddonDetailsPageLogic";

/** All about one add-on, over the page that asked for it: what was chosen there is still there afterwards. */
export function BroadbandAddonDetailsPage(props: BroadbandAddonDetailsPageProps) {
  const { state, actions } = useBroadbandAddonDetailsPageLogic(props);
  const { ALWAYS_TRANSPARENT, FULL_WIDTH_CARD } = useColors();
  // Cancelling and the modal's own close request share this handler. Should both fire for one
  // press, the ref in the hook lets only the first go back with the click data.
  const close = actions.handleGoBackWithAnalyticsAndCloseModal;
  return (
    <View style={{ flex: 1, backgroundColor: ALWAYS_TRANSPARENT }}>
      <ModalFull
        isVisible={state.isModalVisible}
        onCancelClick={close}
        modalCloseRequest={close}
        transparentHeaderOverContentConfig={{ overrideStatusBar: true }}
      >
        <View style={{ flex: 1, backgroundColor: FULL_WIDTH_CARD }}>
          <SkeletonPage
            skeletonId={state.skeletonPageId}
            pageName={state.skeletonPageName}
            forceRefresh
            shouldUseGetSkeletonV2
            shouldUseGetCardsV2
            refetchEnabled={false}
            CustomSkeletonPage={BroadbandAddonDetailsPageSkeletonLoader}
            errorPage={<BroadbandAddonDetailsErrorPage />}
            redirectToMainPage={() => rootNavigation.navigate("MainPage")}
          />
        </View>
      </ModalFull>
    </View>
  );
}
