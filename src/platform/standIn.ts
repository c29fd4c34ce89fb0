import { ask } from './ask';
import { buildSettings } from './buildSettings';

/**
 * Outside services that need an account of the operator's (social networks, payment, push,
 * ads) are bound in one file each. Until then a stand-in plays them in development: it shows
 * what the app asks of the service and lets the developer answer.
 */

export type StandInCall = { service: string; operation: string; details?: unknown };

const KEPT_CALLS = 500;

/** What was last asked of stand-ins, the newest at the end. */
export const standInCalls: StandInCall[] = [];

export function recordStandInCall(service: string, operation: string, details?: unknown) {
  standInCalls.push({ service, operation, details });
  if (standInCalls.length > KEPT_CALLS) standInCalls.shift();
}

export const isStandInOn = () => buildSettings.STAND_INS === 'on';

/** Whether the app of this service counts as installed. */
export function isStandInInstalled(name: string): boolean {
  const missing = (buildSettings.MISSING_APPS ?? '').split(',').map(text => text.trim());
  return isStandInOn() && !missing.includes(name);
}

type StandInQuestion<T> = StandInCall & {
  choices: { label: string; answer: T }[];
  /** The answer where nobody can be asked, or when the dialog is left. */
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
