import { Live } from "@quarvel/core/config";
import { calculateTrialPeriodStatus, type TrialPeriodStatus } from "./trialPeriod";
import {
  getTrialActivationData,
  getTrialStatus,
  type TrialActivationData,
  TrialStatus,
} from "./trialStorage";

/** Knows the product trial on this device. */
class TryQuarvelModuleClass {
  private readonly trialActivationData = new Live<TrialActivationData | undefined>(undefined);
  private trialPeriodStatus: TrialPeriodStatus | null = null;

  /** Nothing until the device's record has been read. */
  readonly useTrialActivationData = this.trialActivationData.useValue;

  async init(): Promise<void> {
    const record = await getTrialActivationData();
    const isActivated = (await getTrialStatus(record)) === TrialStatus.ACTIVATED;
    if (isActivated && record?.expirationDate) {
      this.trialPeriodStatus = calculateTrialPeriodStatus(record.expirationDate);
    }
    this.trialActivationData.value = record ?? {};
  }

  /** As it was when the app started. */
  getTrialPeriodStatus = (): TrialPeriodStatus | null => this.trialPeriodStatus;
}

export const TryQuarvelModule = new TryQuarvelModuleClass();
