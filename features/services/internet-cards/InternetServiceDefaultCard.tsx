/*
 * Draws an internet service as one card and passes what its rows need down to them. The outage and
 * backup cards build on it by choosing the props, rows and children.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { CommonCardContent, CommonCardCta, runCardAction } from "@quarvel/features/home-network/cards";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import type { InternetService } from "./internetService";

const ServicesCardContainerTestIds = createIdsMap(["container"], "servicesCardContainer");

/**
 * Adds to the service's own fields what a wrapping card may supply.
 */
interface InternetServiceDefaultCardProps extends InternetService {
  isChildDisplayedOnTop?: boolean;
  children?: ReactNode;
}

/** What every internet service's card is made of: its state, then a row for each thing to do. */
export function InternetServiceDefaultCard(props: InternetServiceDefaultCardProps) {
  // Missing ctas count as none, and empty entries are skipped, so callers may pass undefined for a
  // row. The index in the key keeps equal labels apart: two "Call" rows become Call-0 and Call-1.
  // The ban and devices are spread last and win over fields of the same name in the cta.
  const { id: ban, action, contentNavParams, ctas = [], devices, devicesConnected } = props;
  return (
    <PageCard testID={ServicesCardContainerTestIds.container}>
      <CommonCardContent
        badge={{ text: props.badgeInfo, type: props.badgeVariant }}
        imageSrc={props.fiberHub}
        title={props.serviceType}
        text={props.content}
        showChevron={!!action}
        onPress={action && (() => runCardAction(action, ban, contentNavParams))}
        isChildDisplayedOnTop={props.isChildDisplayedOnTop}
        customContainerStyle={{ gap: Space.md }}
      >
        {props.children}
      </CommonCardContent>
      {ctas.map(
        (cta, index) =>
          cta && (
            <CommonCardCta
              key={`${cta.label || "cta"}-${index}`}
              {...cta}
              {...{ ban, devices, devicesConnected }}
            />
          ),
      )}
    </PageCard>
  );
}
