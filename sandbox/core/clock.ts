const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The users of the app live in this time zone; their day begins at its midnight. */
const BEIJING = 8 * HOUR;

/**
 * The time in the services' own world. It can run ahead of the real time, so that a day of games
 * passes in a moment.
 *
 * The app keeps the real time. So every time is sent as the app must see it: after a jump of three
 * hours, a game that was to begin in two hours began one hour ago.
 */
export class Clock {
  private ahead = 0;

  now(): number {
    return Date.now() + this.ahead;
  }

  skip(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  /** A time of this world as the app is told it. */
  iso(time: number): string {
    return new Date(time - this.ahead).toISOString();
  }

  /** A time that the app sent, in this world. Nothing for a text that is no time. */
  fromApp(text: string | undefined): number | undefined {
    const time = text ? Date.parse(text) : Number.NaN;
    return Number.isNaN(time) ? undefined : time + this.ahead;
  }
}

/** The number of the calendar day at which a time lies. */
export const dayOf = (time: number): number => Math.floor((time + BEIJING) / DAY);
