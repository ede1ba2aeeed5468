export interface BreadCrumb {
  message: string;
  category: string;
  level: string;
  /** A function where the data are costly to put together. */
  data: object | (() => object);
}

/** Breadcrumbs are accepted from everywhere, but no service collects them. */
export function logBreadCrumb(_breadCrumb: BreadCrumb): void {}
