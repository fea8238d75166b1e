import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { agnosticPdpSkeletonId } from "../names";
import { ProductPage } from "./ProductPage";

/** The product page in its older look. */
export const AgnosticPdpPage = () => (
  <ProductPage params={useScreenParams("AgnosticPdp")} skeletonId={agnosticPdpSkeletonId} />
);
