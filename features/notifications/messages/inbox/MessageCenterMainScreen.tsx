import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useListTopPaddingStyle } from "@quarvel/frame/pages/skeleton-page/list";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { reportErrorSystemEvent, reportInboxShown } from "../analytics";
import { ErrorScreen } from "../ErrorScreen";
import { testIds } from "../testIds";
import { useInboxAccess } from "../useInboxAccess";
import { LoadingScreen } from "./LoadingScreen";
import { MessageCenterContent } from "./MessageCenterContent";
import { MessageCenterScreenState, useMessageCenter } from "./useMessageCenter";

const { FULL_SCREEN_LOADING, ERROR, SUCCESS, WARN } = MessageCenterScreenState;

export default function MessageCenterMainScreen() {
  return useInboxAccess() ? <Inbox /> : null;
}

function Inbox() {
  const styles = useStyles();
  const belowHeader = useListTopPaddingStyle();
  const { screenState, failedStatus, isFetchingAllData, retryError } = useMessageCenter();

  useReportPageOnFocus(() => {
    if (screenState === FULL_SCREEN_LOADING) return;
    reportInboxShown();
    if (screenState !== SUCCESS) reportErrorSystemEvent(failedStatus);
  }, [screenState]);

  return (
    <View testID={testIds.inbox} style={[styles.page, belowHeader]}>
      {screenState === FULL_SCREEN_LOADING && <LoadingScreen />}
      {screenState === WARN && <ErrorScreen onScreenRetry={retryError} />}
      {screenState === ERROR && <ErrorScreen />}
      {screenState === SUCCESS && <MessageCenterContent showBottomLoader={isFetchingAllData} />}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
}));
