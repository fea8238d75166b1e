/*
 * Passes the card's data on to MoreTabProfile; an undefined profile becomes an empty one, so a
 * guest still gets the sign-in button.
 */
import type { AccountLockLink, MoreProfile } from "../moreData";
import { MoreTabProfile } from "./MoreTabProfile";

interface ProfileMoreCardProps {
  items?: MoreProfile;
  accountLockData?: AccountLockLink;
}

export default function ProfileMoreCard({ items = {}, accountLockData }: ProfileMoreCardProps) {
  return <MoreTabProfile profile={items} accountLockData={accountLockData} />;
}
