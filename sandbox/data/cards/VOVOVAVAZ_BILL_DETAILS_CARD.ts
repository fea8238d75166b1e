/*
 * Builds the shared bill card for just one service, that of the call's account.
 */
import type { Card } from "../../frame/pages";
import { billCardOf } from "../bills/billCard";
import { billServiceOf } from "../bills/services";

const card: Card = (call) => billCardOf(call, [billServiceOf(call, call.account)]);

export default card;
