import { createIdsMap } from "@quarvel/core/utils/pure";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";

export const errorScreenTestIds = createIdsMap(["container", "button"], "ErrorScreen");

export const ErrorScreen = ({ title, onRetry }: { title?: string; onRetry: () => void }) => (
  <PageError
    testID={errorScreenTestIds.container}
    buttonTestID={errorScreenTestIds.button}
    title={title}
    onRetry={onRetry}
  />
);
