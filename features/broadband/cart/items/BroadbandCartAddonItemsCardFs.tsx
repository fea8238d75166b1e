/*
 * Shows add-ons of the newer shape as a full-width list in a titled section, or nothing when there
 * are none.
 */
import { requireBuyflowDefaultAsset } from "@quarvel/features/broadband/pieces";
import { List } from "@quarvel/ui/design-system/list";
import { FsItemSection } from "./FsItemSection";
import { fsItemRow, useFsItemLook } from "./fsItemRow";
import type { FsCartItem } from "./records";

interface BroadbandCartAddonItemsCardFsProps {
  title: string;
  items?: FsCartItem[];
}

export function BroadbandCartAddonItemsCardFs({ title, items = [] }: BroadbandCartAddonItemsCardFsProps) {
  // Called before the early return, as hooks must be.
  const look = useFsItemLook(requireBuyflowDefaultAsset());
  // Items have no id, so their position gives one: the second is addon-item-1.
  const rows = items.map((item, index) => ({ id: `addon-item-${index}`, data: fsItemRow(item, look) }));
  if (rows.length === 0) return null;
  return (
    <FsItemSection title={title}>
      <List variant="fullWidthMenu" data={rows} scrollEnabled={false} />
    </FsItemSection>
  );
}
