import type { TopSectionData } from "@quarvel/features/wireless/account-lock";
import type { Card } from "../../frame/pages";
import { lockTexts } from "../account-lock/texts";
import { landerStatusOf } from "../account-lock/views";

const card: Card = (call): TopSectionData => {
  const { locked, unlocked, unavailable } = lockTexts[call.language].top;
  const status = landerStatusOf(call);
  const [title, subTitle] = status ? (status === "Y" ? locked : unlocked) : unavailable;
  return { title, subTitle: subTitle?.replace("{ban}", call.account.ban), status };
};

export default card;
