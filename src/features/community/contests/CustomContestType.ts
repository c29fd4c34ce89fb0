/** Who may join a contest that a user creates. */
export enum CustomContestType {
  None = 0,
  Public = 1,
  Private = 2,
}
