import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";

interface BroadbandProductDetailsPageProps {
  skeletonPageName: string;
  /** What the flow remembers of the purchase; the page's cards read it from the state that they share. */
  buyflowSessionManager: unknown;
}

export const BroadbandProductDetailsPage = (props: BroadbandProductDetailsPageProps) => (
  <SkeletonPage
    pageName={props.skeletonPageName}
    refetchEnabled={false}
    initialState={{ buyflowSessionManager: props.buyflowSessionManager }}
  />
);
