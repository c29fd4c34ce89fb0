import { cloneElement, type ReactElement } from 'react';
import { PageStrip } from '@/ui/kit/tabs/PageStrip';
import { PAGE_WIDTH } from './fields';

type Props = { index: number; pages: ReactElement[] };

/** Each visit of a page begins with fields that show what the form holds by then. */
export const AuthDialogPager = ({ index, pages }: Props) => (
  <PageStrip
    index={index}
    pageWidth={PAGE_WIDTH}
    pages={pages.map((page, place) => {
      const isShown = place === index;
      return cloneElement(page, { key: `${page.key} ${isShown}` });
    })}
  />
);
