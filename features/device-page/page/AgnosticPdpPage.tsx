import { agnosticPdpSkeletonId } from "../names";
import { ProductPage } from "./ProductPage";

/** The product page in its older look. */
export const AgnosticPdpPage = () => <ProductPage skeletonId={agnosticPdpSkeletonId} />;
