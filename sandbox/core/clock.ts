const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The app's users are in this time zone, so calendar days start at its midnight. */
export const BEIJING = 8 * HOUR;

/**
 * The sandbox's clock. It can run ahead of real time, so that a day of games passes in a moment.
 * The app uses real time, so every time is shifted back before it is sent: after a jump of three
 * hours, a game that was due in two hours started one hour ago.
 */
export class Clock {
  private ahead = 0;

  now(): number {
    return Date.now() + this.ahead;
  }

  skip(milliseconds: number): void {
    this.ahead += milliseconds;
  }

  /** Converts a sandbox time to the ISO string that the app receives. */
  iso(time: number): string {
    return new Date(time - this.ahead).toISOString();
  }

  /** Converts a time from the app to sandbox time; undefined for an invalid string. */
  fromApp(text: string | undefined): number | undefined {
    const time = text ? Date.parse(text) : Number.NaN;
    return Number.isNaN(time) ? undefined : time + this.ahead;
  }
}

/** The number of the calendar day that contains a time. */
export const dayOf = (time: number): number => Math.floor((time + BEIJING) / DAY);
