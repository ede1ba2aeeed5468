/** What the back end answers. `status` "SUCCESS" means done; every other one is a refusal. It is in upper case. */
export interface ApiResponse<Data = unknown> {
  status: string;
  data?: Data;
  message?: string;
  /** ISO code of the prices in `data`; absent for rupees. */
  displayCurrency?: string;
}
