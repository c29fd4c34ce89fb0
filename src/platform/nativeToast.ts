/** A short note of the system's own. Only Android has one; elsewhere nothing shows. */
export function showNativeToast(_text: string) {}
