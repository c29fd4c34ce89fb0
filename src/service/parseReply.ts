/**
 * Fields whose `null` differs from a missing value: a question that no answer wins, and a
 * projection of zero points.
 */
const KEEPS_NULL = new Set(['resultAnswerId', 'projectedFantasyPoints']);

/** Under this configuration key `null` disables a table, while a missing table gets its default. */
const SCORING = 'scoring';

/**
 * Parses the JSON of a response and removes the fields that are `null`, so that defaults such as
 * `= []` apply and the records' types hold. List items keep their positions.
 */
export function parseReply(text: string): unknown {
  const body: unknown = JSON.parse(text);
  // A reviver would make every parse several times slower.
  if (text.includes('null')) removeNulls(body);
  return body;
}

function removeNulls(value: unknown): void {
  if (Array.isArray(value)) {
    for (const item of value) removeNulls(item);
  } else if (typeof value === 'object' && value !== null) {
    for (const [field, content] of Object.entries(value)) {
      if (content === null && !KEEPS_NULL.has(field)) Reflect.deleteProperty(value, field);
      else if (field !== SCORING) removeNulls(content);
    }
  }
}
