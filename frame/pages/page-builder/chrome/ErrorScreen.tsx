/*
 * Passes a page's failure and its retry callback on to the shared PageError, adding test ids that
 * tests can import from here.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";

export const errorScreenTestIds = createIdsMap(["container", "button"], "ErrorScreen");

interface ErrorScreenProps {
  title?: string;
  /**
   * Typed unknown so that whatever a catch block received can be handed over as it is.
   */
  error?: unknown;
  onRetry: () => void;
}

export const ErrorScreen = ({ title, error, onRetry }: ErrorScreenProps) => (
  <PageError
    testID={errorScreenTestIds.container}
    buttonTestID={errorScreenTestIds.button}
    title={title}
    error={error}
    onRetry={onRetry}
  />
);
