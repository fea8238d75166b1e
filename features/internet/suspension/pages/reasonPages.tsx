/*
 * Shows the reasons for a suspension as a radio group and sends the customer on once one is
 * chosen. The two exported pages differ in how an option looks and in which dates page follows;
 * both call `useReasonChoice` and give its result to `Reasons`. That component shows a placeholder
 * until the list is there, then the options and a Continue button. The button starts a balance
 * check, and the hook decides from its answer which page comes next.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { SuspensionStackScreens as Screens } from "@quarvel/features/internet/names";
import { Page, PagePlaceholder } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { RadioButton } from "@quarvel/ui/design-system/radio-button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { type Reason, reasonsOf } from "../suspension";
import { text, titleOf } from "../texts";
import { ProgressBarModal } from "./ProgressBarModal";
import { type ReasonPageProps, useReasonChoice } from "./useReasonChoice";

const reasonTestIds = {
  loadingModal: getGeneratedTestID("loading_modal", "reason"),
  reasonCodeModal: getGeneratedTestID("reason_code_modal", "reason"),
  reasonCodeModalBody: getGeneratedTestID("reason_code_modal_body", "reason"),
};

/**
 * Shared by both looks, so `Reasons` can draw either without knowing which one it was given.
 */
type OptionProps = Reason & { isChosen: boolean; onPress: () => void };

/**
 * `description` is taken out here because the card shows it; the remaining fields go to `titleOf`
 * for the heading.
 */
const ReasonCard = ({ description, isChosen, onPress, ...reason }: OptionProps) => (
  <ChoiceCard {...{ isChosen, onPress }}>
    <Words styleName="headingXsMedium" text={titleOf(reason)} />
    <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
  </ChoiceCard>
);

/**
 * Shows the title alone. The description stays inside `reason` and isn't drawn.
 */
const ReasonRadio = ({ isChosen, onPress, ...reason }: OptionProps) => (
  <RadioButton label={titleOf(reason)} state={isChosen ? "selected" : "default"} onPress={onPress} />
);

/**
 * The hook is called while this component renders, so the choice lives here and `Reasons` holds no
 * state of its own.
 */
export const ReasonCodeModalNew = ({ navigation }: ReasonPageProps) => (
  <Reasons
    choice={useReasonChoice(navigation, Screens.SELF_SERVICE_SUSPENSION_NATIVE_PAGE)}
    Option={ReasonCard}
  />
);

export const ReasonCodeModal = ({ navigation }: ReasonPageProps) => (
  <Reasons choice={useReasonChoice(navigation, Screens.SELF_SERVICE_SUSPENSION_PAGE)} Option={ReasonRadio} />
);

/**
 * The chosen option is found by `id` and not by object identity, so the mark survives if
 * `reasonsOf` returns new objects on a later render. Continue stays disabled until there is a
 * choice, which matters because the hook's `goOn` leaves without navigating when no reason is set.
 */
function Reasons({
  choice,
  Option,
}: {
  choice: ReturnType<typeof useReasonChoice>;
  Option: ComponentType<OptionProps>;
}) {
  // `list` is missing while the reasons load and also after they failed. In the second case the
  // hook replaces this page with the call-us page, so the placeholder is seen just until then.
  const { list, reason: chosen, state } = choice;
  if (!list) {
    return (
      <Page>
        <View testID={reasonTestIds.loadingModal}>
          <PagePlaceholder />
        </View>
      </Page>
    );
  }
  return (
    <ProgressBarModal
      testID={reasonTestIds.reasonCodeModal}
      headerText={list.labels?.suspendFlowModalTitle}
      subTitle={list.labels?.subTitle}
      footer={
        <Button
          label={text("suspension.continue")}
          disabled={!chosen}
          showSpinner={state === "sending"}
          onPress={choice.checkBalance}
        />
      }
    >
      <View accessibilityRole="radiogroup" testID={reasonTestIds.reasonCodeModalBody} style={styles.options}>
        {reasonsOf(list).map((reason) => (
          <Option
            key={reason.id}
            {...reason}
            isChosen={reason.id === chosen?.id}
            onPress={() => choice.setReason(reason)}
          />
        ))}
      </View>
      {state === "failed" && (
        <InlineMessage
          isSpoken
          preset="urgent"
          showBackplate
          message={text("suspension.balanceNotChecked")}
        />
      )}
    </ProgressBarModal>
  );
}

const styles = StyleSheet.create({ options: { gap: Space.sm } });
