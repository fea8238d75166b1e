import { type LinkClickData, rootNavigation } from "@quarvel/frame/navigation/root";
import { useRef, useState } from "react";

export interface BroadbandAddonDetailsPageProps {
  skeletonPageId: string;
  skeletonPageName: string;
  /** Reported when the page is closed. */
  linkClickAnalytics?: LinkClickData;
}

export function useBroadbandAddonDetailsPageLogic(props: BroadbandAddonDetailsPageProps) {
  const { skeletonPageId, skeletonPageName, linkClickAnalytics } = props;
  const [isModalVisible, setIsModalVisible] = useState(true);
  const isClosed = useRef(false);

  /** A second press, while the page still slides away, would close the one beneath. */
  function handleGoBackWithAnalyticsAndCloseModal() {
    if (isClosed.current) return;
    isClosed.current = true;
    rootNavigation.goBack({ linkClickData: linkClickAnalytics });
    setIsModalVisible(false);
  }

  return {
    state: { skeletonPageId, skeletonPageName, isModalVisible },
    actions: { handleGoBackWithAnalyticsAndCloseModal },
  };
}
