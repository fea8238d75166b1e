import { useAppSelector } from "@quarvel/core/store";
import { formatCtn } from "@quarvel/core/utils/pure";
import { DeviceIconPlate } from "@quarvel/features/home-network/cards";
import {
  ConnectedDevicesServiceStatus,
  pdCellularDevicesSelector,
} from "@quarvel/features/home-network/household";
import { Row, RowsSkeleton, TitledCard } from "@quarvel/features/home-network/sections";
import { selectProfilesLabels } from "@quarvel/features/support/state";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { WirelessDevicePlanDetailsScreens } from "@quarvel/frame/navigation/screen-names";
import { SwappableIcon } from "@quarvel/ui/library/errors";
import { NOTICE_PICTURE_SIZE, Notice } from "@quarvel/ui/page-pieces";
import { StatusBadge } from "../StatusBadge";
import { text } from "../texts";
import { useLoadStatus } from "../useDevicesOf";

const openLine = (ctn: string) =>
  rootNavigation.navigate(WirelessDevicePlanDetailsScreens.WIRELESS_DEVICE_DETAILS_PAGE, {
    accountNumber: loginModule.getAccountId(ctn) ?? "",
    lineNumber: ctn,
  });

export default function CellularDevicesCard({ heading }: { heading?: string }) {
  const lines = useAppSelector(pdCellularDevicesSelector);
  if (useLoadStatus() === ConnectedDevicesServiceStatus.LOADING) return <RowsSkeleton title={heading} />;
  if (lines.length === 0) return <DevicesCellularEmptyPage label={text("devicesTab.noLines")} />;
  return (
    <TitledCard title={heading}>
      {lines.map(({ ctn, name, type, status }) => (
        <Row
          key={ctn}
          picture={<DeviceIconPlate type={type} />}
          title={name}
          subtitle={formatCtn(ctn)}
          mark={<StatusBadge status={status} />}
          onPress={() => openLine(ctn)}
        />
      ))}
    </TitledCard>
  );
}

export const DevicesCellularEmptyPage = ({ label = "" }: { label?: string }) => (
  <Notice
    isCentred
    picture={<SwappableIcon size={NOTICE_PICTURE_SIZE} />}
    title={label}
    description={useAppSelector(selectProfilesLabels)?.pleaseTryAgainLater}
  />
);
