import { useAppSelector } from "@quarvel/core/store";
import { RESTART_ROUTER_SCREEN } from "@quarvel/features/home-network/names";
import { Row, TitledCard } from "@quarvel/features/home-network/sections";
import { InternalActions, mapActionsSteps } from "@quarvel/features/speed-test/action-steps";
import { SpeedTestStackScreenName } from "@quarvel/features/speed-test/names";
import { selectWirelessRefreshLabels } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";

interface TroubleshootingRowsProps {
  ctn?: string;
  onPress(title: string): void;
  onRefreshAgain(): void;
  /** Closes the flow, before a row leads out of it. */
  onLeave(): void;
}

/** What else can be tried after a refresh. The server names the steps. */
export function TroubleshootingRows({ ctn, onPress, onRefreshAgain, onLeave }: TroubleshootingRowsProps) {
  const labels = useAppSelector(selectWirelessRefreshLabels);

  function testSpeed() {
    onLeave();
    rootNavigation.navigate(SpeedTestStackScreenName.SPEED_TEST_STACK_SCREEN, {
      isWireless: true,
      phoneNumber: ctn,
    });
  }

  function restartGateway() {
    onLeave();
    rootNavigation.navigate(RESTART_ROUTER_SCREEN);
  }

  const actions = [
    { actionName: InternalActions.SPEED_TEST, action: testSpeed },
    { actionName: InternalActions.GATEWAY_REBOOT, action: restartGateway },
    { actionName: InternalActions.WIRELESS_REFRESH, action: onRefreshAgain },
  ];
  const steps = mapActionsSteps(labels?.actionSteps, actions, onLeave);
  if (steps.length === 0) return null;

  return (
    <TitledCard title={labels?.actionStepsHeader}>
      {steps.map(({ title, rowAction }) => (
        <Row
          key={title}
          title={title}
          onPress={() => {
            onPress(title);
            rowAction();
          }}
        />
      ))}
    </TitledCard>
  );
}
