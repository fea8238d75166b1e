/*
 * Shows the further steps below a refresh's result: a speed test, a gateway restart and another
 * refresh. The first two lead out of the flow and close it first, while the last stays inside and
 * is left to the caller.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { RESTART_ROUTER_SCREEN } from "@quarvel/features/home-network/names";
import { Row, TitledCard } from "@quarvel/features/home-network/sections";
import { SpeedTestStackScreenName } from "@quarvel/features/speed-test/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { text } from "../texts";

interface TroubleshootingRowsProps {
  ctn?: string;
  onPress(title: string): void;
  onRefreshAgain(): void;
  /** Closes the flow, before a row leads out of it. */
  onLeave(): void;
}

/** What else can be tried after a refresh. */
export function TroubleshootingRows({ ctn, onPress, onRefreshAgain, onLeave }: TroubleshootingRowsProps) {
  // A customer without an internet account has no gateway to restart, so that row is left out.
  const hasGateway = useAppSelector((state) => Boolean(selectAccountInfo(state).internetAccountBan));

  function testSpeed() {
    // Must come before the navigation: the flow is then gone from beneath the speed test, and
    // going back does not return to an old result.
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

  const step = (title: string, act: () => void) => (
    <Row
      title={title}
      onPress={() => {
        // Reported first, while the page that the press belongs to is still open.
        onPress(title);
        act();
      }}
    />
  );
  return (
    <TitledCard title={text("lineControls.steps.title")}>
      {step(text("lineControls.steps.speedTest"), testSpeed)}
      {hasGateway && step(text("lineControls.steps.restartGateway"), restartGateway)}
      {step(text("lineControls.steps.refreshAgain"), onRefreshAgain)}
    </TitledCard>
  );
}
