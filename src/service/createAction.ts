import type { Action } from 'redux';

export type PayloadAction<Payload> = { type: string; payload: Payload };

/** The payload is optional when its type allows `undefined`. */
type Arguments<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload];

export type PayloadActionCreator<Payload> = {
  (...args: Arguments<Payload>): PayloadAction<Payload>;
  type: string;
  match: (action: Action) => action is PayloadAction<Payload>;
};

/** An action creator. Its string form is the action type, so it also serves as a saga pattern. */
export function createAction<Payload = undefined>(type: string): PayloadActionCreator<Payload> {
  const create = (...[payload]: Arguments<Payload>) => ({ type, payload: payload as Payload });
  return Object.assign(create, {
    type,
    match: (action: Action): action is PayloadAction<Payload> => action.type === type,
    toString: () => type,
  });
}
