import { useHandleRefreshClicked } from "@quarvel/core/utils/hooks";
import { isRefreshOnErrorEnabled } from "@quarvel/frame/pages/card-factory/errors";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { View } from "react-native";

export interface ErrorCardProps {
  errorStatus?: number;
  /** Leaves no trace of a card that another try would not bring back. */
  hideOnError?: boolean;
  page: string;
  refetchCard: () => void;
}

/** Stands in for one card that failed; its neighbours stay. */
export function ErrorCard({ errorStatus, hideOnError = false, page, refetchCard }: ErrorCardProps) {
  const { showRefreshButton, handleRefreshClicked } = useHandleRefreshClicked(refetchCard);
  const canRefresh = isRefreshOnErrorEnabled(errorStatus);
  if (hideOnError && !canRefresh) return <View />;
  return cardFactory.getCardErrorByPageName({
    pageName: page,
    refetch: showRefreshButton && canRefresh ? handleRefreshClicked : undefined,
  });
}
