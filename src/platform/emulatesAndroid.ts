/** Whether this is a browser that behaves as an Android phone. Other browsers count as iOS. */
export const emulatesAndroid: boolean = false;
