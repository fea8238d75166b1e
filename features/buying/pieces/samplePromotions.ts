import { PromoType } from "@quarvel/ui/library/promo";
import type { Promotion } from "./promotions/promotion";

/** For the sheets and tests. */
export const samplePromotions: Promotion[] = [
  {
    promoOfferId: "own-phone-credit",
    promoType: PromoType.BILL_CREDITS,
    eyebrow: "Get $200 for bringing your phone",
    description: "In bill credits over 24 months",
    details: {
      title: "$200 for your own phone",
      content:
        "<p>How to get it:</p><ol><li>Add a line with your own phone.</li><li>Keep it for 30 days.</li><li>Watch for the credit on your bill.</li></ol>",
      legalText: "Credits end when the line does.",
    },
  },
  {
    promoOfferId: "members",
    promoType: PromoType.KINDREL,
    eyebrow: "Save 25% on accessories",
    description: "For Kindrel members",
    handoffURL: "/buy/accessories",
  },
  { promoType: PromoType.REWARD, eyebrow: "A $50 reward card for a new line" },
];
