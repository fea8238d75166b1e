/*
 * Shows the outcome of a web speed test: the gateway's speeds and what they are good for, then the
 * device's speeds or a message that there are none, then a list of next steps. All the figures
 * come in with the route; nothing is measured or saved here. The steps are worded by the support
 * labels, while this page supplies the actions behind them. Leaving goes through leaveFlow,
 * whether by the button at the end or by the phone's own way back.
 */
import { LinkPosition, useReportPageOnFocus } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { DomivoStack, RESTART_ROUTER_SCREEN } from "@quarvel/features/home-network/names";
import { Row } from "@quarvel/features/home-network/sections";
import { InternalActions, mapActionsSteps, SpeedUseCases } from "@quarvel/features/speed-test/action-steps";
import { selectSupportSpeedTestLabelsData } from "@quarvel/features/support/state";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBackGuard } from "@quarvel/frame/navigation/stack";
import { Button } from "@quarvel/ui/design-system/button";
import { Hairline } from "@quarvel/ui/design-system/card";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { reportClick, reportPage } from "./analytics";
import { DigitalSpeedIndicator } from "./DigitalSpeedIndicator";
import { Page } from "./Page";
import { text } from "./texts";

const { SPEED_TEST_RESULTS } = DomivoStack;

export function SpeedTestResults({ route, navigation }: ScreenProps<"domivoSpeedTestResults">) {
  const styles = useStyles();
  // Each part may be missing. Without a gateway its card shows dashes, and without a device the
  // message takes the place of the card.
  const { ban, gateway, device } = route.params ?? {};
  const labels = useAppSelector(selectSupportSpeedTestLabelsData);
  const { closeFlow } = useOwnPage();
  useReportPageOnFocus(() => reportPage(SPEED_TEST_RESULTS));

  // The phone's own way back leaves as the arrow does. Another test begins at the first page.
  useBackGuard(() => {
    // When another page is in front, this one is being removed from beneath it, so the guard steps
    // aside. Calling leaveFlow then would act on a flow the customer is no longer looking at.
    if (!navigation.isFocused()) return true;
    leaveFlow();
    // The ordinary step back is refused because leaveFlow has already dealt with it.
    return false;
  });

  // The restart page is opened first and this flow closed behind it. By then the results are no
  // longer in focus, which is the case the guard above lets through.
  function restartGateway() {
    rootNavigation.navigate(RESTART_ROUTER_SCREEN, { ban });
    closeFlow();
  }

  // Pairs the steps named in the labels with the actions this page can carry out. The result may
  // be empty, and then the heading of the list is left out too.
  const steps = mapActionsSteps(labels?.actionSteps, [
    { actionName: InternalActions.SPEED_TEST, action: () => navigation.popToTop() },
    { actionName: InternalActions.GATEWAY_REBOOT, action: restartGateway },
  ]);
  const heading = (words?: string) => (
    <Text styleName="headingSmBold" role="heading" text={words} customStyle={styles.heading} />
  );

  // The title of a step is also its React key, so two steps must not share one.
  return (
    <Page>
      {heading(text("webSpeedTest.results.resultPageRgHeader"))}
      <DigitalSpeedIndicator {...gateway} />
      <SpeedUseCases
        header={labels?.speedUseCasesHeader}
        speedUseCases={labels?.speedUseCases}
        speed={gateway?.download}
      />
      {heading(text("webSpeedTest.results.resultPageDeviceHeader"))}
      {device ? (
        <>
          <DigitalSpeedIndicator {...device} />
          <Text styleName="bodySmRegular" text={text("webSpeedTest.results.resultPageDeviceContent")} />
        </>
      ) : (
        <InlineMessage
          preset="informative"
          showBackplate
          message={text("webSpeedTest.results.resultPageDeviceOffNetwork")}
        />
      )}
      <View>
        {steps.length > 0 && heading(labels?.actionStepsHeader)}
        {steps.map(({ title, rowAction, actionType }) => (
          <View key={title}>
            <Row
              title={title}
              onPress={() => {
                // Reported before the action runs, since the action may take the customer to
                // another page. A step without an actionType names the results page as its target.
                reportClick(LinkPosition.BODY, title, actionType ?? SPEED_TEST_RESULTS, SPEED_TEST_RESULTS);
                rowAction();
              }}
            />
            <Hairline />
          </View>
        ))}
      </View>
      <Button label={text("webSpeedTest.results.done")} onPress={leaveFlow} />
    </Page>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  heading: { marginTop: Space.xs, color: colors.textHeading },
}));
