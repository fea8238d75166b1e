/*
 * The plan card: a summary, an optional message, a button and link rows, and the sheets these
 * open. PlanSection only draws; usePlanSection holds the state and supplies the handlers, each of
 * which acts first and then reports the click. The three sheets stay mounted, and one shared state
 * value decides which of them is visible. A card that carries an error shows the error template
 * and nothing else.
 */
import { prodUrl } from "@quarvel/core/config";
import { useAppDispatch } from "@quarvel/core/store";
import { openPhone } from "@quarvel/core/utils/urls";
import { type HubLink, HubText, LinkRow } from "@quarvel/features/wireless/hub-parts";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { Spacing } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import {
  COST_DETAILS_URL,
  DEVICE_HUB_URL,
  PLAN_DETAILS_URL,
  PlanSectionLinkNames,
  sendLinkClick,
} from "./analytics";
import { ContextMessage } from "./ContextMessage";
import { CostDetailsModal } from "./CostDetailsModal";
import { DeviceHubCard, ErrorTemplate } from "./DeviceHubCard";
import { PlanDetailsModal } from "./PlanDetailsModal";
import { PlanSectionDetails } from "./PlanSectionDetails";
import { PlanSheet } from "./PlanSheet";
import type { PlanCardData } from "./plan";
import { setMyPlanFeaturesDictionaryData } from "./state";
import { getPlanSectionTestIds, getPlanTitleTestID } from "./testIds";

export default function PlanSection(card: PlanCardData) {
  // The change, call and cancel entries appear only if their object is present. Their titles fall
  // back with ||, so an empty title is replaced by the standard text just like a missing one. The
  // cost row has no such condition, because it can open the error sheet when there are no costs.
  const { costDetails, changePlanCTA, cancelServiceCTA, callServiceCTA } = card;
  // Called before the error return, as hooks must run in the same order on each render.
  const plan = usePlanSection(card);
  const linkId = (name: keyof typeof PlanSectionLinkNames) => getPlanSectionTestIds(name, "button");

  if (card.error) return <ErrorTemplate title={card.title} error={card.error} />;
  return (
    <DeviceHubCard title={card.title} titleTestID={getPlanTitleTestID()}>
      <PlanSectionDetails {...card} />
      {card.contextMessage && <ContextMessage {...card.contextMessage} />}
      {changePlanCTA && (
        <View style={styles.button}>
          <ButtonWithStyle
            testID={linkId("changePlan")}
            variant="btnDefPrimaryFW"
            text={changePlanCTA.title || text("deviceHub.changePlan")}
            showSpinner={plan.isChanging}
            onPress={() => plan.changePlan(changePlanCTA)}
          />
        </View>
      )}
      {card.planDetails && (
        <LinkRow
          testID={linkId("planDetails")}
          icon="PhonePlans"
          title={text("deviceHub.seePlanDetails")}
          onPress={plan.seePlanDetails}
        />
      )}
      <LinkRow
        testID={linkId("costDetails")}
        icon="Bill"
        title={text("deviceHub.seeCostDetails")}
        onPress={plan.seeCostDetails}
      />
      {callServiceCTA && (
        <LinkRow
          testID={linkId("callService")}
          icon="Phone"
          title={callServiceCTA.title || text("deviceHub.callService")}
          onPress={plan.callService}
        />
      )}
      {cancelServiceCTA && (
        <LinkRow
          testID={linkId("cancelService")}
          icon="CloseCircle"
          title={cancelServiceCTA.title || text("deviceHub.cancelService")}
          onPress={() => plan.cancelService(cancelServiceCTA)}
        />
      )}
      <PlanDetailsModal
        {...card.planDetails}
        planFeaturesDictionary={card.planFeaturesDictionary}
        isVisible={plan.modal === "planDetails"}
        onClose={plan.closeModal}
      />
      <CostDetailsModal
        costDetailsData={costDetails ?? {}}
        isVisible={plan.modal === "costDetails"}
        onClose={plan.closeModal}
      />
      <PlanSheet
        title={costDetails?.error?.title || text("deviceHub.costsNotLoaded.title")}
        isVisible={plan.modal === "error"}
        onClose={plan.closeModal}
      >
        <HubText text={costDetails?.error?.message || text("deviceHub.costsNotLoaded.message")} />
      </PlanSheet>
    </DeviceHubCard>
  );
}

function usePlanSection({
  planFeaturesDictionary,
  costDetails,
  callServiceCTA,
  adb_reporting,
}: PlanCardData) {
  const line = usePageSubject();
  // One value for three sheets, so two can never be open together; undefined means that none is.
  const [modal, setModal] = useState<"planDetails" | "costDetails" | "error">();
  const [isChanging, setIsChanging] = useState(false);
  const report = (link: keyof typeof PlanSectionLinkNames, url: string) =>
    sendLinkClick(PlanSectionLinkNames[link], url, adb_reporting);

  const dispatch = useAppDispatch();
  // Copies the card's dictionary into the store after render, where a dispatch belongs. A card
  // without a dictionary dispatches nothing and so does not overwrite what is already there.
  useEffect(() => {
    if (planFeaturesDictionary) dispatch(setMyPlanFeaturesDictionaryData(planFeaturesDictionary));
  }, [planFeaturesDictionary, dispatch]);

  return {
    modal,
    isChanging,
    closeModal: () => setModal(undefined),
    seePlanDetails() {
      setModal("planDetails");
      report("planDetails", PLAN_DETAILS_URL);
    },
    // Missing costs and costs with an error both lead to the error sheet, which uses the error's
    // own title and message if there are any. The click is reported in either case.
    seeCostDetails() {
      setModal(costDetails && !costDetails.error ? "costDetails" : "error");
      report("costDetails", COST_DETAILS_URL);
    },
    // Without a phone number no call is started, but the click still counts.
    callService() {
      if (callServiceCTA?.phoneNumber) openPhone(callServiceCTA.phoneNumber);
      report("callService", DEVICE_HUB_URL);
    },
    // The link is spread last, so its fields win over those of the page's subject with the same
    // name. The state setter goes along to the navigation handler, and isChanging drives the
    // spinner on the button.
    changePlan(link: HubLink) {
      nativeFlowNavigationHandler.navigate({ ...line, ...link }, setIsChanging);
      report("changePlan", `${prodUrl}/acctmgmt/planconfigurator`);
    },
    // Merges subject and link as changePlan does, but passes no setter, as this row has no
    // spinner. A link without a url is reported with an empty string.
    cancelService(link: HubLink) {
      nativeFlowNavigationHandler.navigate({ ...line, ...link });
      report("cancelService", link.url ?? "");
    },
  };
}

const styles = StyleSheet.create({ button: { marginBottom: Spacing.M } });
