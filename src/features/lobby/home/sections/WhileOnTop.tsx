import type { ReactNode } from 'react';
import { useIsOnTop } from '@/platform/navigation';

/** Mounts its children only while their screen is on top, without re-rendering the parent. */
export const WhileOnTop = ({ children }: { children: ReactNode }) =>
  useIsOnTop() ? children : null;
