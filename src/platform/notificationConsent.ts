/** Only Android has a push service bound, so nothing is asked elsewhere. */
export function askForNotifications(): void {}
