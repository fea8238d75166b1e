/*
 * Finds a plan or its index by id, giving undefined or -1 where none matches.
 */
import type { FiberPlan } from "../records";

export const getPlanFromPlanId = (planId: string, plans: FiberPlan[] = []): FiberPlan | undefined =>
  plans.find(({ id }) => id === planId);

export const getPlanIndexFromPlanId = (planId: string, plans: FiberPlan[] = []): number =>
  plans.findIndex(({ id }) => id === planId);
