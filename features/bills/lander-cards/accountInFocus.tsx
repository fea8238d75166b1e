import { loginModule } from "@quarvel/frame/login/module";
import { useSkeletonPageSelectMany } from "@quarvel/frame/pages/page-builder/state";
import { useSkeletonMultiSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { subjectOf } from "@quarvel/frame/pages/subject";
import type { ComponentType } from "react";

/** What a page knows of the account that it is about. */
export interface AccountInFocus {
  inFocus: { accountNumber?: string; serviceName?: string };
}

type PageState = Record<string, unknown>;

/** A page that is about no account in particular shows the customer's first. */
const accountNumberIn = (state: PageState) =>
  subjectOf(state).accountNumber ?? loginModule.getAccountInfo()?.accounts?.[0]?.ban;
const serviceNameIn = ({ selectedServiceName: name }: PageState) =>
  typeof name === "string" ? name : undefined;

// Each page engine keeps it in a record of its own.

export const onSkeletonPage = <Data extends object>(Card: ComponentType<Data & AccountInFocus>) =>
  function CardInFocus(card: Data) {
    const inFocus = useSkeletonMultiSelector((state) => ({
      accountNumber: accountNumberIn(state),
      serviceName: serviceNameIn(state),
    }));
    return <Card {...card} inFocus={inFocus} />;
  };

export const onBuiltPage = <Data extends object>(Card: ComponentType<Data & AccountInFocus>) =>
  function CardInFocus(card: Data) {
    const inFocus = useSkeletonPageSelectMany({
      accountNumber: accountNumberIn,
      serviceName: serviceNameIn,
    });
    return <Card {...card} inFocus={inFocus} />;
  };
