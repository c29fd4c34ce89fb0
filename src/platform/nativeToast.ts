/** Shows a system toast. Only Android has one; elsewhere this does nothing. */
export function showNativeToast(_text: string) {}
