import type { ImageSourcePropType } from 'react-native';

/** A full-screen picture. Its tap area is given in fractions of the picture. */
export type TutorialPage = {
  imageSource: ImageSourcePropType;
  button?: {
    left: number;
    top: number;
    width: number;
    height: number;
    /** Hides the finger pointer. */
    pointerDisabled?: boolean;
  };
};

export const WHOLE_PAGE = { left: 0, top: 0, width: 1, height: 1, pointerDisabled: true };

/** Shown once, on the first start. */
export const appIntroPages: TutorialPage[] = [
  { imageSource: require('@/assets/tutorial/intro-1.jpg') },
  { imageSource: require('@/assets/tutorial/intro-2.jpg') },
  { imageSource: require('@/assets/tutorial/intro-3.jpg') },
  {
    imageSource: require('@/assets/tutorial/intro-4.jpg'),
    button: { left: 0.243, top: 0.81, width: 0.52, height: 0.104 },
  },
];

/** The tutorial: a contest from the lobby to the win. */
export const introTutorialPages: TutorialPage[] = [
  { imageSource: require('@/assets/tutorial/Novice-one.jpg'), button: WHOLE_PAGE },
  {
    imageSource: require('@/assets/tutorial/Novice-two.jpg'),
    button: { left: 0, top: 0.4823, width: 1, height: 0.1754 },
  },
  {
    imageSource: require('@/assets/tutorial/Novice-three.jpg'),
    button: { left: 0.038, top: 0.4605, width: 0.9533, height: 0.1459 },
  },
  {
    imageSource: require('@/assets/tutorial/Novice-four.jpg'),
    button: { left: 0.5147, top: 0.8921, width: 0.4533, height: 0.0975 },
  },
  { imageSource: require('@/assets/tutorial/Novice-five.jpg'), button: WHOLE_PAGE },
  {
    imageSource: require('@/assets/tutorial/Novice-six.jpg'),
    button: { left: 0, top: 0.2573, width: 1, height: 0.1284 },
  },
  { imageSource: require('@/assets/tutorial/Novice-seven.jpg'), button: WHOLE_PAGE },
  {
    imageSource: require('@/assets/tutorial/Novice-eight.jpg'),
    button: { left: 0.2267, top: 0.7886, width: 0.6, height: 0.0645 },
  },
  {
    imageSource: require('@/assets/tutorial/Novice-nine.jpg'),
    button: { left: 0.5147, top: 0.8921, width: 0.4533, height: 0.0975 },
  },
  {
    imageSource: require('@/assets/tutorial/Novice-ten.jpg'),
    button: { left: 0.0293, top: 0.8921, width: 0.4833, height: 0.0975 },
  },
  { imageSource: require('@/assets/tutorial/Novice-eleven.jpg'), button: WHOLE_PAGE },
];
