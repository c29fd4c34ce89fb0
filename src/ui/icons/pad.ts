/** A game pad around 0,0, 100 wide and 74 high, shared by all icons that show one. */
export const padBody =
  'M-22 -32H22C38 -32 47 -18 48 2L50 27C51 44 35 49 28 35L19 21H-19L-28 35C-35 49 -51 44 -50 27L-48 2C-47 -18 -38 -32 -22 -32z';

/** The pad's cross and two buttons. In one path with the body they become holes. */
export const padButtons =
  'M-28 -19H-21V-11H-13V-4H-21V4H-28V-4H-36V-11H-28zM17 -15.5A5.5 5.5 0 1 0 17.01 -15.5zM30 -4.5A5.5 5.5 0 1 0 30.01 -4.5z';
