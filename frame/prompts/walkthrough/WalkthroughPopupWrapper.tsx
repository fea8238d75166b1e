import type { ReactNode } from "react";
import type { PopupAnchor } from "./popups";
import { type PopupPlacement, WalkthroughPopup } from "./WalkthroughPopup";

type WalkthroughPopupWrapperProps = PopupPlacement & {
  popups?: readonly PopupAnchor[];
  children?: ReactNode;
};

/** Makes one element the target of several steps; the first one of the list lies outermost. */
export function WalkthroughPopupWrapper({ popups, children, ...placement }: WalkthroughPopupWrapperProps) {
  if (!children || !popups) return null;
  return popups.reduceRight<ReactNode>(
    (inner, anchor) => (
      <WalkthroughPopup {...placement} {...anchor}>
        {inner}
      </WalkthroughPopup>
    ),
    children,
  );
}
