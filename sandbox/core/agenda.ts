type Appointment = { time: number; run: (time: number) => void };

/**
 * Scheduled events: contest starts, settlements, opponents joining. There is no timer; `catchUp`
 * runs everything that is due before a request is handled.
 */
export class Agenda {
  /** Sorted latest first, so that the next event is a cheap `pop`. */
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
