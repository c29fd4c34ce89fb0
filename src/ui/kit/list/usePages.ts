/*
 * Ties one pager to the life of a component: the pager writes its changes into state and reads the
 * current props through a ref.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { createPager, noPages, type PagerSetup, type Pages } from './pager';

type Setup<Row> = Pick<PagerSetup<Row>, 'fetchPage' | 'keyOf'> & {
  pageSize: number;
  requestName?: string;
};

/** The pages of a list. Loading starts on mount and stops on unmount. */
export function usePages<Row>(setup: Setup<Row>) {
  const latest = useRef(setup);
  // The pager is created once, so without this it would keep calling the functions of the first
  // render.
  latest.current = setup;
  // The effect runs after the first render, which would otherwise show no loading state.
  const [pages, setPages] = useState<Pages<Row>>({ ...noPages, loading: 'first' });

  const pager = useMemo(
    () =>
      createPager<Row>({
        fetchPage: (...page) => latest.current.fetchPage(...page),
        keyOf: (row, index) => latest.current.keyOf(row, index),
        pageSize: () => latest.current.pageSize,
        requestName: () => latest.current.requestName,
        onChange: setPages,
      }),
    [],
  );

  useEffect(() => {
    pager.start();
    // Stopping also gives up the turn, so lists waiting on the same request name can go on.
    return pager.stop;
  }, [pager]);

  return { pages, pager };
}
