import { cloneElement, type ReactElement } from 'react';
import { PageStrip } from '@/ui/kit/tabs/PageStrip';
import { PAGE_WIDTH } from './fields';

type Props = { index: number; pages: ReactElement[] };

/** A page remounts whenever it is shown, so its uncontrolled inputs start from the current form. */
export const AuthDialogPager = ({ index, pages }: Props) => (
  <PageStrip
    index={index}
    pageWidth={PAGE_WIDTH}
    pages={pages.map((page, pageIndex) => {
      const isShown = pageIndex === index;
      return cloneElement(page, { key: `${page.key} ${isShown}` });
    })}
  />
);
