import { LinkPosition } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import { ModalGroup, type ModalsList } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { msdbTestIds } from "@quarvel/features/security/pieces";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import {
  selectCurrentMsdbDevice,
  selectMsdbLabels,
  selectSecurityDashboardOverview,
} from "@quarvel/features/security/state";
import { share } from "@quarvel/platform/share";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Button, ButtonWithIcon } from "@quarvel/ui/library/buttons/analytics";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, ButtonType, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { openIcon } from "../feature-lists/icons";
import { GROUP_ANIMATION } from "../groupAnimation";
import MsdbCardHeader from "../MsdbCardHeader";
import { modalNameToComponents } from "../modalNameToComponents";
import { Section } from "../Section";
import { text } from "../texts";
import { AdvancedFeaturesCard } from "./AdvancedFeaturesCard";
import {
  CardType,
  getCtaLabels,
  getRedesignedCtaType,
  getSubtitle,
  getWarningText,
  RedesignedCtaType,
} from "./ctaRules";
import { useMobileSecurityCard } from "./useMobileSecurityCard";

const FEATURES: ModalsList = {
  modals: [{ modalName: Names.FEATURESREDESIGN, animationIn: "slideInUp", animationOut: "slideOutDown" }],
};

/** How the phone in view is protected against harmful apps and links, and what can be done about it. */
export function MobileSecurityCardRedesign() {
  const labels = useAppSelector(selectMsdbLabels);
  const overview = useAppSelector(selectSecurityDashboardOverview);
  const {
    status,
    isUnlimited,
    isPrimaryUser,
    nickName = "",
    ctn,
  } = useAppSelector(selectCurrentMsdbDevice) ?? {};
  const { BLUE } = useColors();
  const { shouldOpenModal, learnMoreLink, openWebView, closeModal } = useMobileSecurityCard();

  const cta = status && getCtaLabels(labels, status, isUnlimited);
  const link = replaceBracketsWithValue(cta?.ctaBtnHref, ctn);
  const openLink = link ? () => openWebView(link) : undefined;

  function renderRedesignedCta(type: RedesignedCtaType) {
    const customAnalyticsParams = (linkName: string) => ({
      linkClick: { linkPosition: LinkPosition.BODY, linkName },
    });
    const inactive = {
      testID: msdbTestIds.mobileSecurityCardRedesign,
      title: labels.advancedInactiveCTATitle,
      icon: <MyQuarvelIcons.ExclamationTriangleFilled colorKey="iconWarning" size={20} />,
    };
    switch (type) {
      case RedesignedCtaType.BUTTON: {
        const words = labels.learnMoreCTALabel || text("msdbModal.learnMore");
        return (
          <Button
            buttonType={ButtonType.BLUE_FRAME}
            buttonId="activeNotAdvanced"
            text={words}
            onPress={learnMoreLink}
            customAnalyticsParams={customAnalyticsParams(words)}
            customStyle={styles.button}
          />
        );
      }
      case RedesignedCtaType.BUTTON_WITH_ICON: {
        const words = labels.buttonWithIconText || text("msdbModal.openApp");
        return (
          openLink && (
            <ButtonWithIcon
              buttonType={ButtonType.BLUE_FRAME}
              buttonId="activeFirstAdvancedMonthly"
              text={words}
              icon={openIcon(BLUE)}
              onPress={openLink}
              customAnalyticsParams={customAnalyticsParams(words)}
              customStyle={[styles.button, styles.withIcon]}
            />
          )
        );
      }
      case RedesignedCtaType.INACTIVE_PRIMARY:
        return (
          <ServiceStatusCard
            {...inactive}
            description={labels.advancedUnlInactiveFirstUserCTASubtitle}
            ctaText={openLink && (labels.activateCTALabel || text("msdbModal.activate"))}
            onPress={openLink}
          />
        );
      case RedesignedCtaType.INACTIVE_OTHER:
        return (
          <ServiceStatusCard
            {...inactive}
            description={labels.advancedUnlInactiveOtherUserCTASubtitle?.replace(
              "[[NICKNAME]]",
              () => nickName,
            )}
            ctaText={labels.sendMessageCTALabel || text("msdbModal.sendMessage")}
            onPress={() => share({ title: labels.shareSubject, message: labels.shareMessage })}
          />
        );
      default:
        return null;
    }
  }

  return (
    <Section testID={CardType.MOBILE_SECURITY}>
      <MsdbCardHeader
        title={labels.mobileSecurityCardTitle}
        cardDescription={getSubtitle(labels, isPrimaryUser, status, isUnlimited)}
      />
      {renderRedesignedCta(getRedesignedCtaType(isPrimaryUser, status))}
      <Warning
        text={getWarningText(labels, overview?.mobileSecurity?.activeDevices, overview?.totalDevices)}
      />
      <AdvancedFeaturesCard />
      <ModalGroup
        contents={modalNameToComponents}
        modalsList={FEATURES}
        initialActiveModal={Names.FEATURESREDESIGN}
        modalGroupId="mobileSecurityFeatures"
        shouldOpenModal={shouldOpenModal}
        animation={GROUP_ANIMATION}
        swipeDirection="down"
        onClose={closeModal}
      />
    </Section>
  );
}

function Warning({ text }: { text?: string }) {
  const { MEDIUM_EMPHASIS } = useColors();
  return <TextWithStyle text={text} styleName="bodySmMedium" customStyle={{ color: MEDIUM_EMPHASIS }} />;
}

const styles = StyleSheet.create({
  button: { borderRadius: BorderRadius["5XL"] },
  withIcon: { justifyContent: "center", padding: Spacing.S },
});
