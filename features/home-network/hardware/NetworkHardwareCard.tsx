/*
 * Shows the stored hardware units as one titled card, below the account selector and the internet
 * backup tooltip. The page subject gives the account number, which picks the gateway's restart
 * state and goes on to each extender row. The load status matters only while there are no units:
 * it then decides between a skeleton and nothing.
 */
import { useAppSelector } from "@quarvel/core/store";
import {
  ConnectedDevicesServiceStatus,
  pdHardwareDevicesSelector,
  selectConnectedDevicesServiceStatus,
} from "@quarvel/features/home-network/household";
import { selectIsGatewayRebooting } from "@quarvel/features/home-network/restart";
import { RowsSkeleton, TitledCard } from "@quarvel/features/home-network/sections";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { type AccountDetails, AccountSelectorText } from "./AccountSelectorText";
import { IBTooltip, type InternetBackupData } from "./IBTooltip";
import { NetworkExtender } from "./NetworkExtender";
import { NetworkHardwareDevice } from "./NetworkHardwareDevice";
import { statusOf } from "./UnitStatus";

export interface HardwareCardData {
  heading?: string;
  accountDetails?: AccountDetails;
  internetBackupData?: InternetBackupData;
}

/** The lander is the gateway's page, and the place where another home is chosen. */
const openLander = () => rootNavigation.navigate(SupportStackScreenName.INTERNET_MULTI_BAN);

export function NetworkHardwareCard({ heading, accountDetails, internetBackupData }: HardwareCardData) {
  // A page without an account number gives an empty string, so the selectors and rows still get a
  // string.
  const { accountNumber: ban = "" } = usePageSubject();
  const units = useAppSelector(pdHardwareDevicesSelector);
  const isLoaded =
    useAppSelector(selectConnectedDevicesServiceStatus) === ConnectedDevicesServiceStatus.FINISHED;
  // Read once here because hooks may not be called in the map below, whose length varies. An
  // extender row is a component of its own and can read its own restart state.
  const isGatewayRebooting = useAppSelector(selectIsGatewayRebooting(ban));

  const rows = units.map((unit) =>
    unit.isRG ? (
      <NetworkHardwareDevice
        key={unit.macId}
        isRG
        name={unit.name}
        status={statusOf(unit)}
        rebooting={isGatewayRebooting}
        iconUrl={unit.imageUrl}
        onPress={openLander}
      />
    ) : (
      <NetworkExtender key={unit.macId} extender={unit} ban={ban} />
    ),
  );
  // Units on hand stay visible whatever the status, so a new load does not swap them for the
  // skeleton.
  return (
    <>
      <AccountSelectorText accountDetails={accountDetails} onPress={openLander} />
      <IBTooltip internetBackupData={internetBackupData} />
      {rows.length > 0 && <TitledCard title={heading}>{rows}</TitledCard>}
      {rows.length === 0 && !isLoaded && <RowsSkeleton title={heading} />}
    </>
  );
}
