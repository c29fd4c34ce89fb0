import { ask } from './ask';
import { buildSettings } from './buildSettings';

/**
 * External SDKs that need an operator account (social networks, payment, push, ads) each have one
 * adapter. In development a stand-in simulates a missing SDK: it shows each call in a dialog and
 * lets the developer choose the result.
 */

type StandInCall = { service: string; operation: string; details?: unknown };

const KEPT_CALLS = 500;

/** The latest calls to stand-ins, oldest first. */
export const standInCalls: StandInCall[] = [];

export function recordStandInCall(service: string, operation: string, details?: unknown) {
  standInCalls.push({ service, operation, details });
  if (standInCalls.length > KEPT_CALLS) standInCalls.shift();
}

export const isStandInOn = () => buildSettings.STAND_INS === 'on';

/** Whether a stand-in reports this service's app as installed. */
export function isStandInInstalled(name: string): boolean {
  const missing = (buildSettings.MISSING_APPS ?? '').split(',').map(text => text.trim());
  return isStandInOn() && !missing.includes(name);
}

type StandInQuestion<T> = StandInCall & {
  choices: { label: string; answer: T }[];
  /** The result when stand-ins are off or the dialog is dismissed. */
  otherwise: T;
};

export async function askStandIn<T>({
  choices,
  otherwise,
  ...call
}: StandInQuestion<T>): Promise<T> {
  recordStandInCall(call.service, call.operation, call.details);
  if (!isStandInOn()) return otherwise;
  const index = await ask(
    `${call.service} · ${call.operation}`,
    describe(call.details),
    choices.map(choice => ({ text: choice.label })),
  );
  return index < 0 ? otherwise : choices[index].answer;
}

function describe(details: unknown): string | undefined {
  if (details === undefined) return undefined;
  const text = typeof details === 'string' ? details : JSON.stringify(details, null, 1);
  return text.length > 400 ? `${text.slice(0, 400)}...` : text;
}
