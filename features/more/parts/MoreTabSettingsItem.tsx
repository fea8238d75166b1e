/*
 * Draws a row of a list with the line above it and passes a press on to `linkClick`, together with
 * the row's link data.
 */
import { Hairline } from "@quarvel/ui/design-system/card";
import { Row } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { linkClick } from "../links";
import type { MoreItem } from "../moreData";
import { MoreTabImages } from "./MoreTabImages";

interface MoreTabSettingsItemProps extends MoreItem {
  /** The first row of a list has no line above it. */
  isFirst?: boolean;
  /** Stands in the icon's place. */
  graphic?: ReactNode;
  testID: string;
  titleTestID?: string;
}

/**
 * `isFirst` and `graphic` are taken out, so `linkClick` gets the rest of the props, the test ids
 * among them. A `graphic` of null or undefined falls back to the icon.
 */
export function MoreTabSettingsItem({ isFirst, graphic, ...item }: MoreTabSettingsItemProps) {
  const { icon, title, description, testID, titleTestID } = item;
  return (
    <>
      {!isFirst && <Hairline />}
      <Row
        icon={graphic ?? <MoreTabImages icon={icon} />}
        {...{ title, description, testID, titleTestID }}
        onPress={() => linkClick(item)}
      />
    </>
  );
}
