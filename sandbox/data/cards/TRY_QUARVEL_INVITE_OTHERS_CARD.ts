/*
 * Re-exports the invite-others card from the shared set of trial cards.
 */
import { trialCards } from "../trial/cards";

export default trialCards.inviteOthers;
