/*
 * Lets the customer check a return or a cancellation and submit it with a swipe. The two screens
 * find the home's account and the return information, and show an error page when the information
 * is missing. Each review then gets its swipe from useSubmitReturn and its words from its own part
 * of the information, and both are laid out by the shared SubmitPage. The return review adds the
 * list of extenders to choose from.
 */
import { SwipeToSend, useHomeBan } from "@quarvel/features/internet/page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import type { SwipeToProps } from "@quarvel/ui/design-system/button";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { type EquipmentItem, type ReturnEquipmentInfo, type Review, serialsOf } from "../returnEquipment";
import { text } from "../texts";
import { EquipmentHeaderCard, ReturnCancelServiceCard, SubnoteCard } from "./cards";
import { useSubmitReturn } from "./useSubmitReturn";

const Missing = () => <PageError title={text("equipmentReturn.notLoaded")} />;

export function ReturnReviewPage({ route }: ScreenProps<"internetReturnReview">) {
  // Hooks must run in the same order on each render, so this one comes before the check for
  // missing information. The review's own hooks live in a child that is mounted once there is
  // information.
  const ban = useHomeBan(route.params);
  const info = route.params?.returnEquipmentInfo;
  return info ? <ReturnReview ban={ban} info={info} /> : <Missing />;
}

export function CancelServicePage({ route }: ScreenProps<"internetReturnCancelService">) {
  const ban = useHomeBan(route.params);
  const info = route.params?.returnEquipmentInfo;
  return info ? <CancelService ban={ban} info={info} /> : <Missing />;
}

interface ReviewProps {
  ban: string;
  info: ReturnEquipmentInfo;
}

function CancelService({ ban, info }: ReviewProps) {
  // Leaving out the list is what makes useSubmitReturn cancel the service.
  return <SubmitPage review={info.cancelEWCSReview} swipe={useSubmitReturn(ban, info)} />;
}

function ReturnReview({ ban, info }: ReviewProps) {
  const { equipment = [] } = info;
  const review = info.createReturn?.returnEquipment;
  // A lone extender is chosen in advance: [A] starts as [A], but [A, B] starts as []. The initial
  // value counts at mount only, so later changes of the information don't alter the choice.
  const [selectedList, setSelectedList] = useState(equipment.length === 1 ? equipment : []);
  // An empty array is truthy, so the hook still treats it as a return and not as a cancellation.
  // The swipe is disabled meanwhile, which keeps an empty list from being sent.
  const swipe = useSubmitReturn(ban, info, selectedList);

  // Items are compared by identity, which works because the choice holds the very objects of the
  // equipment list. From [A], toggling B gives [A, B], and toggling A then gives [B]. The
  // checkboxes are disabled while sending, so the choice can't drift from what was sent.
  const toggle = (item: EquipmentItem) =>
    setSelectedList((list) =>
      list.includes(item) ? list.filter((other) => other !== item) : [...list, item],
    );
  const onDisabledTouch = () => showToast({ iconType: ToastIconType.INFO, title: review?.chooseFirst });

  return (
    <SubmitPage review={review} swipe={{ ...swipe, disabled: selectedList.length === 0, onDisabledTouch }}>
      <Rows>
        {equipment.map((item) => (
          <Row
            key={String(item.serial)}
            icon={
              <View aria-hidden>
                <ImageOrSvg sourceUrl={item.imageUrl} width={IconSize._3XL} height={IconSize._3XL} />
              </View>
            }
            title={item.name || text("equipmentReturn.extender")}
            description={item.description || serialsOf([item]).join(", ")}
            trailing={
              <CheckBox
                accessibilityLabel={item.name || serialsOf([item]).join(", ")}
                selected={selectedList.includes(item)}
                disabled={swipe.isSending}
                onPress={() => toggle(item)}
              />
            }
          />
        ))}
      </Rows>
    </SubmitPage>
  );
}

interface SubmitPageProps {
  review: Review | undefined;
  /**
   * The text is left out because SubmitPage takes it from the review.
   */
  swipe: Omit<SwipeToProps, "text"> & { isSending: boolean };
  children?: ReactNode;
}

function SubmitPage({ review = {}, swipe, children }: SubmitPageProps) {
  return (
    <Page
      footer={<SwipeToSend {...swipe} text={review.swipeLabel ?? ""} sendingText={review.submittingLabel} />}
    >
      <EquipmentHeaderCard data={review.header} />
      {children}
      <Rows>
        {review.notes?.map((note) => (
          <ReturnCancelServiceCard key={note.title} data={note} />
        ))}
      </Rows>
      <SubnoteCard subnote={review.subnote} />
    </Page>
  );
}
