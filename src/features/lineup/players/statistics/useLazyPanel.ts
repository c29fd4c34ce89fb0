import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TreeViewHandle } from '@/ui/kit/list/TreeView';

/** Forwards a `TreeView`'s handle and notes its first toggle, so that content can mount lazily. */
export function useLazyPanel(ref: Ref<TreeViewHandle> | undefined, startsOpen = false) {
  const tree = useRef<TreeViewHandle>(null);
  const [wasOpened, setWasOpened] = useState(startsOpen);
  useImperativeHandle(ref, () => ({
    toggleExpand() {
      setWasOpened(true);
      tree.current?.toggleExpand();
    },
    getExpand: () => tree.current?.getExpand() ?? false,
  }));
  return { tree, wasOpened };
}
