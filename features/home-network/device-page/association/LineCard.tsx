import { useAppSelector } from "@quarvel/core/store";
import { GroupDeviceCard } from "@quarvel/features/home-network/care";
import { pdCellularDevicesSelector } from "@quarvel/features/home-network/household";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { text } from "../texts";
import { mayHaveLine } from "./association";

/** Tells which line a phone, tablet or watch has, and leads to choosing it. */
export function LineCard({ device }: { device: NetworkDevice }) {
  const lines = useAppSelector(pdCellularDevicesSelector);
  if (!lines.length || !mayHaveLine(device)) return null;
  const line = lines.find(({ ctn }) => ctn === device.associatedCtn);
  return (
    <GroupDeviceCard
      device={device}
      heading={line ? text("devicePage.line.linked", { name: line.name }) : text("devicePage.line.unlinked")}
      cta={text(line ? "devicePage.line.change" : "devicePage.line.link")}
    />
  );
}
