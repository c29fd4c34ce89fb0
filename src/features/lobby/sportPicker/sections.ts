import type { ReactElement } from 'react';
import { SportsGroupNameMap, SportsGroupsMap, SportsIdMap } from '@/foundation/constants';
import { HomeIcons } from '@/ui/icons';

export type SportButton = {
  /** A negative key renders an empty cell. */
  key: number;
  textLabel?: string;
  /** The league's `sportsId`. */
  value?: number;
};

export type SportsSection = {
  group: SportsGroupsMap;
  title: string;
  /** The icon for dark backgrounds; `lightGlyph` is for light ones. */
  glyph: () => ReactElement;
  lightGlyph: () => ReactElement;
  buttons: readonly SportButton[];
};

/** The picker's sections and buttons, in display order. */
export const sections: readonly SportsSection[] = [
  {
    group: SportsGroupsMap.Basketball,
    title: SportsGroupNameMap[SportsGroupsMap.Basketball],
    glyph: HomeIcons.activeBasketball,
    lightGlyph: HomeIcons.basketballLight,
    buttons: [
      { key: 1, textLabel: 'NBA', value: SportsIdMap.NBA },
      { key: 2, textLabel: 'CBA', value: SportsIdMap.CBA },
    ],
  },
  {
    group: SportsGroupsMap.Soccer,
    title: SportsGroupNameMap[SportsGroupsMap.Soccer],
    glyph: HomeIcons.activeSoccer,
    lightGlyph: HomeIcons.soccerLight,
    buttons: [
      { key: 11, textLabel: '中超', value: SportsIdMap.CSL },
      { key: 12, textLabel: '西甲', value: SportsIdMap.LLG },
      { key: 13, textLabel: '英超', value: SportsIdMap.EPL },
      { key: 14, textLabel: '亚冠', value: SportsIdMap.AFC },
      { key: 15, textLabel: '欧冠', value: SportsIdMap.UCL },
      { key: 16, textLabel: '世界杯', value: SportsIdMap.FWC },
      { key: -1 },
    ],
  },
  {
    group: SportsGroupsMap.Esports,
    title: SportsGroupNameMap[SportsGroupsMap.Esports],
    glyph: HomeIcons.activeESports,
    lightGlyph: HomeIcons.esportsLight,
    buttons: [
      { key: 21, textLabel: 'LOL', value: SportsIdMap.LOL },
      { key: 22, textLabel: 'DOTA2', value: SportsIdMap.DOTA2 },
      { key: 23, textLabel: '王者荣耀', value: SportsIdMap.KOG },
    ],
  },
];
