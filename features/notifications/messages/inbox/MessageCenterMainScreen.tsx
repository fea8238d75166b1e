import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { reportErrorSystemEvent, reportInboxShown } from "../analytics";
import { ErrorScreen } from "../ErrorScreen";
import { Page } from "../Page";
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
  const { screenState, failedStatus, hasExtendedData, isFetchingAllData, retryError } = useMessageCenter();

  useReportPageOnFocus(() => {
    if (screenState === FULL_SCREEN_LOADING) return;
    const isFailure = screenState !== SUCCESS;
    reportInboxShown(isFailure && hasExtendedData);
    if (isFailure) reportErrorSystemEvent(failedStatus);
  }, [screenState]);

  return (
    <Page testID={testIds.inbox} ground="uiRibbonBackgroundGray">
      {screenState === FULL_SCREEN_LOADING && <LoadingScreen />}
      {screenState === WARN && <ErrorScreen onScreenRetry={retryError} />}
      {screenState === ERROR && <ErrorScreen />}
      {screenState === SUCCESS && <MessageCenterContent showBottomLoader={isFetchingAllData} />}
    </Page>
  );
}
