import { Tempo } from "@quarvel/core/utils/pure";
import {
  DAYS_IN_HISTORY,
  getBeforeAndAfterTime,
  useFailureReport,
} from "@quarvel/features/call-assistant/common";
import {
  PersonalAssistantOnBoardingStackScreenName,
  PersonalAssistantScreens,
} from "@quarvel/features/call-assistant/names";
import { RejectedCallsActionSheet } from "@quarvel/features/call-assistant/topics";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Page, PagePlaceholder, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Button } from "@quarvel/ui/design-system/button";
import { Notice } from "@quarvel/ui/page-pieces";
import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { View } from "react-native";
import { DailyReports, MenuButtons, PersonalAssistantCommonButton } from "./cards";
import type { LanderNotice, LanderPageData } from "./records";
import { useGetLanderPageDataQuery } from "./state";
import { text } from "./texts";
import { useAssistantState } from "./useAssistantState";

const openOnboarding = () =>
  rootNavigation.navigate(
    PersonalAssistantOnBoardingStackScreenName.PERSONAL_ASSISTANT_ON_BOARDING_STACK_NAVIGATOR,
  );

/** The assistant's home: what it did today, and the ways to its history, topics and preferences. */
export function PersonalAssistantLanderPage() {
  const lander = useGetLanderPageDataQuery(undefined, { refetchOnMountOrArgChange: true });
  const { error, isError, isFetching, refetch } = lander;
  // One that may have been switched on meanwhile isn't called off: an "off" counts only if it was confirmed.
  const data = error && lander.data?.notice ? undefined : lander.data;
  // Calls, topics and the assistant itself change on the pages that lie over this one.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  usePageLoad(data?.analytics?.pageLoad);
  useFailureReport(isError, error);

  // Whoever comes to an assistant that is off wants to set it up; whoever has just turned it off does not. Another page
  // may lie over this one by now: then it is the first answer after their return that counts.
  const isInFront = useIsFocused();
  const isFirstAnswer = useRef(true);
  useEffect(() => {
    if (!data || isFetching || !isInFront || !isFirstAnswer.current) return;
    isFirstAnswer.current = false;
    if (data.notice?.button) openOnboarding();
  }, [data, isFetching, isInFront]);

  if (!data) {
    return (
      <Page color="uiRibbonBackgroundGray">
        {isFetching ? (
          <PagePlaceholder />
        ) : (
          <PageError title={text("callAssistantLander.notLoaded")} error={error} onRetry={refetch} />
        )}
      </Page>
    );
  }
  if (data.notice) return <Invitation notice={data.notice} />;
  return <Lander data={data} />;
}

const Invitation = ({ notice: { button, ...words } }: { notice: LanderNotice }) => (
  <Page>
    <Notice pictogram="PaymentContactUs" {...words}>
      {button && (
        <Button
          label={button.title}
          onPress={() => {
            reportClick(button.linkClick);
            openOnboarding();
          }}
        />
      )}
    </Notice>
  </Page>
);

function Lander({ data }: { data: LanderPageData }) {
  const { send, underWay } = useAssistantState();

  function viewReports() {
    reportClick(data.dailyReport?.viewReportButton?.linkClick);
    rootNavigation.navigate(
      PersonalAssistantScreens.PERSONAL_ASSISTANT_ALL_CALLS_HISTORY,
      getBeforeAndAfterTime(DAYS_IN_HISTORY),
    );
  }

  return (
    <>
      <Page color="uiRibbonBackgroundGray">
        {data.statusLabel && (
          <View style={{ alignSelf: "center", maxWidth: "100%" }}>
            <Badge
              variation="status"
              type="badgeSecondaryNeutral"
              upperCase={false}
              numberOfLines={3}
              text={data.statusLabel}
            />
          </View>
        )}
        <DailyReports
          data={data.dailyReport}
          lastUpdatedTime={data.lastUpdated ? Tempo(data.lastUpdated).format("h:mm A") : ""}
          onPress={viewReports}
        />
        <MenuButtons data={data.menuButtons} />
        {data.actionButtons?.map((button) => (
          <PersonalAssistantCommonButton
            key={button.buttonId}
            data={button}
            isLoading={underWay === button.buttonId}
            onPress={() => {
              reportClick(button.analytics?.linkClick);
              void send(button);
            }}
          />
        ))}
      </Page>
      <RejectedCallsActionSheet />
    </>
  );
}
