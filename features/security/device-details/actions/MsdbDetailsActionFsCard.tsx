import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";
import { InTab } from "../full-screen/InTab";
import { type ActionCardProps, ActionContent } from "./ActionContent";

export default function MsdbDetailsActionFsCard(card: ActionCardProps) {
  const updatePage = useUpdateSkeletonState();
  // Below this card the page's last band curves to the other side.
  useEffect(() => updatePage({ footerMirror: false }), [updatePage]);
  return (
    <InTab id="phone">
      <ActionContent card={card} pictogram="VexlonBlueBackground" />
    </InTab>
  );
}
