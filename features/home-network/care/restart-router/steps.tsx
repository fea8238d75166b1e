/*
 * Draws the three steps of a gateway restart on one shared view, each reporting itself. The offer
 * only navigates; it is the mounting of the progress step that calls for the restart, and the
 * outcome travels to the result step as route params. Progress and result replace each other, so
 * repeated tries do not lengthen the stack.
 */
import { useAppSelector } from "@quarvel/core/store";
import { DomivoStack } from "@quarvel/features/home-network/names";
import { LoadingDots } from "@quarvel/features/home-network/support-cards";
import { selectSupportGatewayRebootLabelsData } from "@quarvel/features/support/state";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { NOTICE_PICTURE_SIZE } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";
import { OneButtonImageView } from "../OneButtonImageView";
import { text } from "../texts";
import { rebootGateway } from "./rebootGateway";
import { useReportStep } from "./useReportStep";

const { REBOOT_ROUTER, REBOOT_PROCESS, REBOOT_RESULT } = DomivoStack;

export function RestartRouter({ route, navigation }: ScreenProps<typeof REBOOT_ROUTER>) {
  // The app's own text stands in for an empty label as well as a missing one, since `||` passes
  // over both.
  const labels = useAppSelector(selectSupportGatewayRebootLabelsData);
  useReportStep(REBOOT_ROUTER);
  return (
    <OneButtonImageView
      renderIcon={<MyQuarvelPictograms.Router size={NOTICE_PICTURE_SIZE} />}
      ban={route.params?.ban}
      title={labels?.landingPageHeader || text("networkCare.start.title")}
      subtitle={labels?.landingPageContent || text("networkCare.start.text")}
      btnText={labels?.landingPageButton || text("networkCare.start.button")}
      onBtnPress={() => navigation.navigate(REBOOT_PROCESS, { ban: route.params?.ban })}
      buttonTestID="restartNowButton"
      contentTextTestID="restartContentText"
    />
  );
}

const DOTS_SIZE = { width: 80, height: 30 };

export function DomivoRebootProcess({ route, navigation }: ScreenProps<typeof REBOOT_PROCESS>) {
  const ban = route.params?.ban;
  useReportStep(REBOOT_PROCESS);

  useEffect(() => {
    // Turned off when the step unmounts or its account changes, so that a late answer does not
    // navigate from a step that is gone. The restart itself is not cancelled.
    let isShown = true;
    rebootGateway(ban ?? "").then(
      (result) => isShown && navigation.replace(REBOOT_RESULT, { ban, ...result }),
    );
    return () => {
      isShown = false;
    };
  }, [ban, navigation]);

  return (
    <OneButtonImageView
      renderIcon={
        <>
          <MyQuarvelPictograms.Router size={NOTICE_PICTURE_SIZE} />
          <LoadingDots testID="lottie" style={DOTS_SIZE} />
        </>
      }
      ban={ban}
      title={text("networkCare.restarting.title")}
      subtitle={text("networkCare.restarting.text")}
    />
  );
}

/**
 * The keys are the outcomes of a restart. `as const` keeps the values as literal names, which can
 * then index the pictograms.
 */
const PICTURES = { back: "CheckCircle", away: "WifiOff", refused: "ExclamationTriangle" } as const;

export function DomivoRebootResultPage({ route, navigation }: ScreenProps<typeof REBOOT_RESULT>) {
  // Opened without params, the page shows a refusal with no reason given, which offers another
  // try.
  const { ban, outcome = "refused", why } = route.params ?? {};
  const Picture = MyQuarvelPictograms[PICTURES[outcome]];
  // "back" ends the flow, and so does a refusal with a reason, which also takes the place of the
  // standard text. "away", or "refused" without `why`, leads to a new progress step, whose
  // mounting asks for the restart again.
  const isOver = outcome === "back" || !!why;
  useReportStep(REBOOT_RESULT);
  return (
    <OneButtonImageView
      renderIcon={<Picture size={NOTICE_PICTURE_SIZE} />}
      ban={ban}
      title={text(`networkCare.result.${outcome}.title`)}
      subtitle={why || text(`networkCare.result.${outcome}.text`)}
      btnText={text(isOver ? "networkCare.done" : "networkCare.tryAgain")}
      onBtnPress={isOver ? leaveFlow : () => navigation.replace(REBOOT_PROCESS, { ban })}
    />
  );
}
