import { useState, type ReactNode } from 'react';

interface OverlayProps {
  isOpen: boolean;
  children: () => ReactNode;
}

/** Draws nothing until it first opens. From then on it stays, so that its content can close in its own time. */
export function Overlay({ isOpen, children }: OverlayProps) {
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);
  return wasOpen ? children() : null;
}
