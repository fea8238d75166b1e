/*
 * Shows the installation items of the newer shape in one section, with the subtitle drawn as small
 * body text and the rows in a full-width list. The section is drawn even when there are no items.
 */
import { List } from "@quarvel/ui/design-system/list";
import { Words } from "@quarvel/ui/page-pieces";
import type { ImageSourcePropType } from "react-native";
import { FsItemSection } from "./FsItemSection";
import { type FsItemLook, fsItemRow, useFsItemLook } from "./fsItemRow";
import type { FsCartItem } from "./records";

export interface BroadbandCartInstallationItemsCardFSProps {
  title: string;
  subtitle?: string;
  items?: FsCartItem[];
  legal?: string;
  fallbackImage: ImageSourcePropType;
}

export function BroadbandCartInstallationItemsCardFS(props: BroadbandCartInstallationItemsCardFSProps) {
  const { title, subtitle, items, legal, fallbackImage } = props;
  const rows = installationRows(items, useFsItemLook(fallbackImage));
  return (
    <FsItemSection
      title={title}
      subtitle={<Words styleName="bodySmRegular" color="textBody" text={subtitle} />}
      legal={legal}
    >
      <List variant="fullWidthMenu" data={rows} scrollEnabled={false} />
    </FsItemSection>
  );
}

/**
 * The default fills in for undefined although a required parameter follows it. Row ids come from
 * the position, starting at installation-item-0.
 */
const installationRows = (items: FsCartItem[] = [], look: FsItemLook) =>
  items.map((item, index) => ({ id: `installation-item-${index}`, data: fsItemRow(item, look) }));
