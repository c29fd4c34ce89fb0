/** Whether this is a browser that emulates an Android phone. Other browsers count as iOS. */
export const emulatesAndroid: boolean = false;
