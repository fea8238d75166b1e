/*
 * Describes the data that the two details cards take. Nearly everything is optional, so the cards
 * have to cope with missing parts.
 */
import type { OfferMediaFeatureData } from "@quarvel/features/broadband/pieces";

export interface DetailsPicture {
  /**
   * A picture may be missing as a whole, but one that is given must have its address.
   */
  imageUrl: string;
  accessibilityLabel?: string;
}

/** The details of Wi-Fi extenders. */
export interface BroadbandExtendersDetailsCardProps {
  image?: DetailsPicture;
  title?: string;
  description?: string;
  disclaimer?: string;
  extenderCoverageList?: { title?: string; features?: OfferMediaFeatureData[] };
  easySetup?: { title?: string; description?: string; steps?: string[] };
}

/** The details of the security add-on. */
export interface BroadbandVexlonDetailsCardProps {
  image?: DetailsPicture;
  title?: string;
  description?: string;
  disclaimer?: string;
  featureList?: { title?: string; features?: OfferMediaFeatureData[] };
}
