import { makeAutoObservable } from 'mobx';
import type { FlatList } from 'react-native';

export interface PageRow {
  key: string;
  /** The position of the day that the row shows. */
  day?: number;
  /** The position of the tab that leads to the row. */
  tab?: number;
}

/** The row that stays at the top of the page. */
export const PINNED_ROW = 'tabs';

/** The row below the days, where their floating strip comes to rest. */
export const DOCK_ROW = 'day strip';

/** A row counts as reached this far before it is at the top. */
const LEAD = 160;
const FLOATS_FROM = 50;

/**
 * Follows how far the itinerary's page is scrolled, and scrolls it to a day or tab. Observable, so that
 * scrolling renders only the strips that follow it. Positions are sums of heights: a browser reports no
 * layout for a row that has only moved.
 */
export class PageScroll {
  day = 0;
  tab = 0;
  isAmongDays = false;

  private list: Pick<FlatList, 'scrollToOffset'> | null = null;
  private rows: readonly PageRow[] = [];
  private heights = new Map<string, number>();
  /** Finds the row that the page was to scroll to before the row was laid out. */
  private awaited?: (row: PageRow) => boolean = undefined;

  constructor() {
    makeAutoObservable<this, 'list' | 'rows' | 'heights' | 'awaited'>(
      this,
      { list: false, rows: false, heights: false, awaited: false },
      { autoBind: true },
    );
  }

  setList(list: PageScroll['list']) {
    this.list = list;
  }

  setRows(rows: readonly PageRow[]) {
    this.rows = rows;
  }

  /** Also scrolls on to a row that wasn't laid out before. */
  setHeight(key: string, height: number) {
    this.heights.set(key, height);
    if (this.awaited) this.scrollTo(this.awaited);
  }

  follow(y: number, visibleHeight: number) {
    // In a browser a scroll event can come once the page is covered, when nothing on it has a height.
    if (visibleHeight === 0) return;

    const placed = this.place();
    const reached = placed.filter(({ top }) => top <= y + LEAD);
    const lastDay = placed.findLast(({ day }) => day !== undefined);
    const belowDock = placed.find((_, index) => placed[index - 1]?.key === DOCK_ROW);
    const floatsUntil = belowDock
      ? belowDock.top + this.pinnedHeight() - visibleHeight
      : (lastDay?.top ?? 0) + LEAD;

    this.day = reached.findLast(({ day }) => day !== undefined)?.day ?? 0;
    this.tab = reached.findLast(({ tab }) => tab !== undefined)?.tab ?? 0;
    this.isAmongDays = y >= FLOATS_FROM && y <= floatsUntil;
  }

  toDay(position: number) {
    this.scrollTo(({ day }) => day === position);
  }

  toTab(position: number) {
    this.scrollTo(({ tab }) => tab === position);
  }

  toInclusions() {
    this.scrollTo(({ tab = 0 }) => tab > 0);
  }

  /** Called when the user scrolls, which cancels a scroll to a row that isn't laid out yet. */
  giveUp() {
    this.awaited = undefined;
  }

  private scrollTo(isWanted: (row: PageRow) => boolean) {
    const placed = this.place();
    const row = placed.find(isWanted);
    if (row) this.list?.scrollToOffset({ offset: Math.max(0, row.top) });
    // The scroll is repeated until all rows are laid out, because the page may be too short to bring this one
    // to its top.
    this.awaited = placed.length < this.rows.length ? isWanted : undefined;
  }

  private pinnedHeight() {
    return this.heights.get(PINNED_ROW) ?? 0;
  }

  /** The rows that are laid out, each with the offset at which it stands right under the pinned one. */
  private place() {
    const placed: (PageRow & { top: number })[] = [];
    let top = -this.pinnedHeight();
    for (const row of this.rows) {
      const height = this.heights.get(row.key);
      if (height === undefined) break;
      placed.push({ ...row, top });
      top += height;
    }
    return placed;
  }
}
