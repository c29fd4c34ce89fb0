type Appointment = { time: number; run: (time: number) => void };

/**
 * What will happen at its time: contests that begin, games that are settled, opponents that turn up.
 * Nothing ticks. Whoever asks for the state first lets everything happen that is due.
 */
export class Agenda {
  /** The latest first, so that the next one is cheap to take off. */
  private readonly appointments: Appointment[] = [];

  at(time: number, run: (time: number) => void): void {
    let low = 0;
    let high = this.appointments.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.appointments[middle].time <= time) high = middle;
      else low = middle + 1;
    }
    this.appointments.splice(low, 0, { time, run });
  }

  catchUp(now: number): void {
    for (;;) {
      const next = this.appointments[this.appointments.length - 1];
      if (!next || next.time > now) return;
      this.appointments.pop();
      next.run(next.time);
    }
  }
}
