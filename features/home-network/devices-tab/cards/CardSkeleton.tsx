import { RowsSkeleton } from "@quarvel/features/home-network/sections";

/** Its blank title keeps the room of the one that comes with the card. */
export default function CardSkeleton() {
  return <RowsSkeleton title=" " count={3} />;
}
