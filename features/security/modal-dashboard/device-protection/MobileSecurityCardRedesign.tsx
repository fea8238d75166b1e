/*
 * Builds the card on mobile security for the phone currently selected in the store. The rules in
 * ctaRules turn the phone's status, its plan flag and the kind of user into a subtitle, a type of
 * action and a link; RedesignedCta then draws the action. useMobileSecurityCard supplies the
 * handlers and the flag that opens the modal with the features. The warning and the card on
 * advanced features come below the action.
 */
import { useAppSelector } from "@quarvel/core/store";
import { replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import { ModalGroup, type ModalsList } from "@quarvel/features/security/modal-group";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import {
  selectCurrentMsdbDevice,
  selectMsdbLabels,
  selectSecurityDashboardOverview,
} from "@quarvel/features/security/state";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { GROUP_ANIMATION } from "../groupAnimation";
import MsdbCardHeader from "../MsdbCardHeader";
import { modalNameToComponents } from "../modalNameToComponents";
import { Section } from "../Section";
import { AdvancedFeaturesCard } from "./AdvancedFeaturesCard";
import { CardType, getCtaLabels, getRedesignedCtaType, getSubtitle, getWarningText } from "./ctaRules";
import { RedesignedCta } from "./RedesignedCta";
import { useMobileSecurityCard } from "./useMobileSecurityCard";

/**
 * A group with a single modal, kept outside the component so that it stays the same object between
 * renders.
 */
const FEATURES: ModalsList = {
  modals: [{ modalName: Names.FEATURESREDESIGN, animationIn: "slideInUp", animationOut: "slideOutDown" }],
};

/** How the phone in view is protected against harmful apps and links, and what can be done about it. */
export function MobileSecurityCardRedesign() {
  const labels = useAppSelector(selectMsdbLabels);
  const overview = useAppSelector(selectSecurityDashboardOverview);
  // With no current phone the empty object makes all five values undefined, and the rules below
  // have to cope with that.
  const { status, isUnlimited, isPrimaryUser, nickName, ctn } = useAppSelector(selectCurrentMsdbDevice) ?? {};
  const { shouldOpenModal, learnMoreLink, openWebView, closeModal } = useMobileSecurityCard();

  // Labels are looked up only for a known status; otherwise cta is undefined and there is no link
  // address to fill in.
  const cta = status && getCtaLabels(labels, status, isUnlimited);
  // The phone's ctn goes into the bracketed place of the address. If no link comes of it,
  // onOpenLink is left undefined below, and RedesignedCta then leaves out the action that would
  // open it.
  const link = replaceBracketsWithValue(cta?.ctaBtnHref, ctn);

  // The warning is worked out from the counts in the overview, active devices against all devices,
  // and not from the phone in view. Either count may be undefined while the overview is missing.
  return (
    <Section testID={CardType.MOBILE_SECURITY}>
      <MsdbCardHeader
        title={labels.mobileSecurityCardTitle}
        cardDescription={getSubtitle(labels, isPrimaryUser, status, isUnlimited)}
      />
      <RedesignedCta
        type={getRedesignedCtaType(isPrimaryUser, status)}
        nickName={nickName}
        onLearnMore={learnMoreLink}
        onOpenLink={link ? () => openWebView(link) : undefined}
      />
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

/**
 * Does no check of its own: when the rules find nothing to warn of, an undefined text is passed on
 * to TextWithStyle.
 */
function Warning({ text }: { text?: string }) {
  const { MEDIUM_EMPHASIS } = useColors();
  return <TextWithStyle text={text} styleName="bodySmMedium" customStyle={{ color: MEDIUM_EMPHASIS }} />;
}
