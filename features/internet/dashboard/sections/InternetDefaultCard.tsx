import {
  CommonCardContainer,
  CommonCardContent,
  type CommonCardContentProps,
} from "@quarvel/features/home-network/cards";

/** The bands keep the distances. */
export const NO_MARGINS = { marginHorizontal: 0, marginBottom: 0 } as const;

export const InternetDefaultCard = (content: CommonCardContentProps) => (
  <CommonCardContainer customContainerStyle={NO_MARGINS}>
    <CommonCardContent imageSize={75} showChevron {...content} />
  </CommonCardContainer>
);
