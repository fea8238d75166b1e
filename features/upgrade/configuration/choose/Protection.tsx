/*
 * Offers insurance for the chosen phone and keeps the choice in step when the phone changes. Plans
 * come from the payload by SKU, and a plan is matched to a choice by its offerId. A press is both
 * kept through useKeepExtras and shared with the page, while a choice that the code itself settles
 * is just shared. Declining is a choice too, stored as NO_THANKS_OPTION, and differs from
 * undefined, which means that nothing is chosen yet. Below the rows, a link opens the terms of the
 * choice.
 */
import { PageName } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import { formatMoney } from "@quarvel/core/utils/pure";
import { useKeepExtras } from "@quarvel/features/buying/add-ons";
import { useAsOffered } from "@quarvel/features/buying/choice";
import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { OptionRow } from "@quarvel/features/buying/pieces";
import {
  getInsuranceData,
  getInsuranceName,
  getInsurancePrice,
  type InsuranceLabels,
  type InsurancePlan,
  orderedInsurance,
  selectUpgradeDevice,
} from "@quarvel/features/upgrade/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { LegalText } from "@quarvel/ui/library/legal";
import { Tabs } from "@quarvel/ui/library/tabs";
import { useState } from "react";
import { insuranceTestIds as ids } from "../names";
import { type Choices, selectChoices } from "./choices";
import { Section } from "./Section";
import { usePhone, useUpgrade } from "./usePhone";

/** Plans against loss and damage, of which the customer takes one or none. */
export function Protection() {
  // Unusable data or missing labels leave the whole section out. Plans is a component of its own
  // so that it can count on labels and call its hooks without conditions.
  const isUnusable = useAppSelector((state) => selectUpgradeDevice(state).invalidInsuranceData);
  const labels = useUpgrade().payload.labels.insurance;
  return isUnusable || !labels ? null : <Plans labels={labels} />;
}

function Plans({ labels }: { labels: InsuranceLabels }) {
  const { payload } = useUpgrade();
  const { productKey, selectedSku, isWhole } = usePhone();
  const known = useSkeletonSelector((state) => selectChoices(state).selectedInsurance);
  const share = useUpdateSkeletonState();
  const keep = useKeepExtras();

  const { guardovaFor1, guardovaFor4, mobileInsurance } = getInsuranceData(selectedSku, payload);
  // A plan that is absent or has nothing to order drops out here. The rows, the matching and the
  // test for an empty section all work on this list.
  const plans = [guardovaFor1, guardovaFor4, mobileInsurance].filter((plan) => orderedInsurance(plan));
  const planOf = (choice: Choices["selectedInsurance"]) =>
    plans.find((plan) => orderedInsurance(plan)?.offerId === choice?.offerId);
  // Notes the phone for which the choice was made, so the same plan taken for another phone gives
  // a different choice.
  const choiceOf = (plan: InsurancePlan) => ({ ...orderedInsurance(plan), chosenFor: productKey });
  const chosenPlan = planOf(known);
  const { currentInsurance } = payload.content.wireless;
  // Opens on the basic tab if that is the plan the line has now. The first test matters: with no
  // basic plan and no match, undefined would equal undefined and the tab would count as open.
  const [isBasicOpen, setIsBasicOpen] = useState(
    !!mobileInsurance && planOf(currentInsurance) === mobileInsurance,
  );
  // It stays open through a look at a phone that has no such plan.
  const isBasic = isBasicOpen && !!mobileInsurance;
  // Told by the offerId, since no plan is found both for a refusal and for a choice that this
  // phone doesn't offer.
  const isDeclined = known?.offerId === NO_THANKS_OPTION;
  // Which plans cover a phone is known with its details.
  useAsOffered(known, isWhole ? asOffered() : known, (selectedInsurance) => share({ selectedInsurance }));

  /** In the place of a plan that doesn't cover the phone the line's own goes on: it ends by a press alone. */
  function asOffered(): Choices["selectedInsurance"] {
    // The customer's plan goes first if this phone has it, then the line's present one. Say A was
    // chosen and the line has B: a phone with both keeps A, a phone with B alone gets B, made out
    // for that phone by choiceOf.
    const plan = chosenPlan ?? planOf(currentInsurance);
    // A refusal stands for the next phone as well. Tested after the plan, it would be replaced by
    // the line's present insurance.
    if (isDeclined) return known;
    if (plan) return choiceOf(plan);
    // Neither plan fits. A line that has insurance is left without a choice, so that the customer
    // decides; one that has none starts with the refusal.
    return currentInsurance ? undefined : { offerId: NO_THANKS_OPTION };
  }

  // For presses alone. What asOffered settles doesn't come through here, so keep holds what the
  // customer picked and not what was filled in.
  function choose(selectedInsurance: NonNullable<Choices["selectedInsurance"]>) {
    keep({ selectedInsurance });
    share({ selectedInsurance });
  }

  // Can't move further up: the hooks above must run in each render, also for a phone without
  // plans.
  if (plans.length === 0) return null;
  // The order counts: activeIndex below takes 0 for the full tab and 1 for the basic one. Without
  // a basic plan one tab is left, and the bar isn't drawn.
  const tabs = [
    { itemName: "full", itemLabel: labels.guardovaTab },
    ...(mobileInsurance ? [{ itemName: "basic", itemLabel: labels.basicInsuranceTab }] : []),
  ];
  // May hold undefined or a plan with nothing to order. The rows therefore start from plans and
  // use this just as a filter, which makes the plan! below hold.
  const shown = isBasic ? [mobileInsurance] : [guardovaFor1, guardovaFor4];
  // The refusal row is there under both tabs. Its press sets endsCurrent if the line has insurance
  // now, as then it ends something and isn't merely a choice of none.
  return (
    <Section isChoice title={labels.title} description={labels.description}>
      {tabs.length > 1 && (
        <Tabs
          testID={ids.tabsSelectionsButton}
          items={tabs}
          activeIndex={isBasic ? 1 : 0}
          onTabPressCallback={({ itemName }) => setIsBasicOpen(itemName === "basic")}
        />
      )}
      {plans
        .filter((plan) => shown.includes(plan))
        .map((plan, index) => (
          <OptionRow
            key={plan!.skuId}
            testID={`${ids.item}_${index}`}
            title={getInsuranceName(plan!)}
            price={`+${formatMoney(getInsurancePrice(plan))}`}
            priceNote={labels.pricingLabel}
            isChosen={plan === chosenPlan}
            onPress={() => {
              // The next phone may have tabs again, and opens the one with the choice.
              setIsBasicOpen(isBasic);
              // Written for the phone on view, with its productKey in chosenFor.
              choose(choiceOf(plan!));
            }}
          />
        ))}
      <OptionRow
        title={labels.noThanks}
        isChosen={isDeclined}
        onPress={() => choose({ offerId: NO_THANKS_OPTION, endsCurrent: !!currentInsurance })}
      />
      <About labels={labels} plan={chosenPlan} />
    </Section>
  );
}

/** What the choice means: what a plan covers and costs, or what it is to have none. */
function About({ labels, plan }: { labels: InsuranceLabels; plan?: InsurancePlan }) {
  // Without a plan all parts are empty, and the texts for having none are used further down.
  const { plainDetails = "", restored = "", additionalInfo = "", moreInfo = "" } = plan?.legalInfo ?? {};
  const deductibles = plan?.legalInfo?.deductibles;
  // The heading for deductibles comes with their text or not at all. A missing part joins as
  // nothing, so a plan with no details gives an empty string, which the test below relies on.
  const covered = [
    plainDetails,
    restored,
    additionalInfo,
    moreInfo,
    deductibles && `<h3>${labels.deductiblesTitle ?? ""}</h3>${deductibles}`,
  ].join("");
  // Doubles as the params of LegalDetailsPage. No plan here covers a refusal and also a choice
  // still open, so the text on going without is offered before anything is pressed.
  const about = plan
    ? { title: getInsuranceName(plan), htmlContent: covered, pageName: PageName.INSURANCE_ITEM }
    : {
        title: labels.noThanksTitle ?? labels.noThanks,
        htmlContent: labels.noThanksInfo ?? "",
        pageName: PageName.INSURANCE_NO_THANKS,
      };
  // With no text to read there is no link, rather than one to an empty page.
  if (!about.htmlContent) return null;
  return (
    <LegalText
      linkTestID={plan ? ids.detailsLegalInfoLink : ids.noThanksLegalInfoBtn}
      linkText={plan ? labels.moreInfo : about.title}
      onPressLink={() => rootNavigation.navigate("LegalDetailsPage", about)}
    />
  );
}
