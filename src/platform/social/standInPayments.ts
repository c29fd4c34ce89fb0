import { buildSettings } from '../buildSettings';

/**
 * A real wallet reports a payment to the operator's services; a stand-in reports it to the local
 * ones. If the report doesn't arrive, the order stays unpaid.
 */
export async function reportStandInPayment(orderId: string | undefined): Promise<void> {
  const url = `${buildSettings.API_SERVER}/wallets/payments/${Number(orderId)}`;
  await fetch(url, { method: 'POST' }).catch(() => undefined);
}
