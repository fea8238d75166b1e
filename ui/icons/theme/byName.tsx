import { getIconByName, type IconProps } from "@quarvel/ui/icons/picture";
import type { ThemeColorKey } from "@quarvel/ui/theme";
import { MyQuarvelIcons } from "./icons";
import { MyQuarvelPictograms } from "./pictograms";

/** Names also come from server data; one that the table lacks draws nothing. */
export type ThemeIconByNameProps = IconProps<ThemeColorKey> & { name?: string };

export const MyQuarvelIconByName = (props: ThemeIconByNameProps) =>
  getIconByName(props.name, MyQuarvelIcons, props);

export const MyQuarvelPictogramByName = (props: ThemeIconByNameProps) =>
  getIconByName(props.name, MyQuarvelPictograms, props);
