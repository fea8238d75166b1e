import type { ColorKey } from "@quarvel/ui/design-system/tokens";
import { getIconByName, type IconProps } from "@quarvel/ui/icons/picture";
import { MyQuarvelIcons } from "./icons";
import { MyQuarvelPictograms } from "./pictograms";

/** Names also come from server data; one that the table lacks draws nothing. */
export type IconByNameProps = IconProps<ColorKey> & { name?: string };

export const MyQuarvelIconByName = (props: IconByNameProps) =>
  getIconByName(props.name, MyQuarvelIcons, props);

export const MyQuarvelPictogramByName = (props: IconByNameProps) =>
  getIconByName(props.name, MyQuarvelPictograms, props);
