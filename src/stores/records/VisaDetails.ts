import type { RemoteImage } from './Link';

/** A visa in the list of a trip's visas. */
export interface VisaListEntry {
  readonly visaId: string;
  readonly visaType: string;
  readonly title: string;
  readonly body?: string;
  readonly visaStr?: string;
  readonly updatesAvailable?: boolean;
}

/** What the visa home says. Before the process has begun it welcomes; afterwards it lists the visas. */
export interface VisaHome {
  readonly initialized?: boolean;
  readonly visaAvailable?: boolean;
  readonly visaList?: readonly VisaListEntry[];
  readonly title?: string;
  readonly body?: string;
  readonly coverImage?: RemoteImage;
  readonly departureDate?: string;
  readonly totalPax?: number;
}

/** Times in milliseconds. */
export interface VisaWindow {
  readonly windowOpenTime?: number;
  /** Now, by the back end's clock. */
  readonly currentTime?: number;
  /** Since when one has been waiting. */
  readonly convertedTime?: number;
  readonly title?: string;
  readonly body?: string;
}

export interface VisaChecklistLine {
  readonly text: string;
  readonly color?: string;
  readonly icon?: string;
  readonly notes?: { readonly title?: string; readonly text?: string };
}

export interface VisaStageActions {
  /** Paths on the main API, to which the traveller's report goes. */
  readonly granted?: { readonly url: string };
  readonly rejected?: { readonly url: string };
  readonly expedite?: { readonly link: string };
}

export interface VisaSubstage {
  readonly title?: string;
  readonly body?: string;
  readonly color?: string;
  readonly icon?: string;
  readonly stageNotes?: string;
  readonly email?: string;
  readonly listCheckBox?: readonly VisaChecklistLine[];
  readonly action?: VisaStageActions;
}

export interface VisaStage {
  /** "NOT_STARTED" or another. */
  readonly stage?: string;
  readonly active?: boolean;
  /** "rgba(r,g,b,1)" */
  readonly color?: string;
  readonly title?: string;
  readonly body?: string;
  readonly footer?: { readonly icon?: string; readonly text?: string; readonly color?: string };
  readonly substages?: readonly VisaSubstage[];
}

export interface VisaOption {
  readonly label: string;
  readonly value: string;
}

export interface VisaChecklistItem {
  readonly id: string;
  readonly name: string;
  /** HTML. */
  readonly details?: string;
  /** A sample of the document. */
  readonly url?: string;
}

export interface VisaChecklistCategory {
  readonly categoryText: string;
  readonly items: readonly VisaChecklistItem[];
}

/** Texts of the documents' must-knows, the second one HTML. */
export interface VisaMustKnows {
  readonly title?: string;
  readonly body?: string;
}

export interface VisaDocsMeta {
  readonly title?: string;
  readonly body?: string;
  readonly maritialStatusMap?: readonly VisaOption[];
  readonly employmentTypeMap?: readonly VisaOption[];
  readonly selectedMaritialStatus?: string;
  readonly selectedEmploymentType?: string;
  /** By "‹employment›###‹marital status›", then by the key of the category. */
  readonly docsCheckList?: Readonly<Record<string, Readonly<Record<string, VisaChecklistCategory>>>>;
  readonly visaDocsFooter?: VisaMustKnows;
}

export interface VisaContact {
  readonly image?: RemoteImage;
  readonly name?: string;
  readonly tag?: string;
  readonly mobileNumber?: string;
}

/** HTML. */
export interface VisaHelpEntry {
  readonly q: string;
  readonly a: string;
}

/** All about one visa of a booked trip. */
export interface VisaDetails {
  readonly visaId?: string;
  /** "WINDOW_NOT_OPENED", "GRANTED" or another. */
  readonly visaStage?: string;
  /** "ON_ARRIVAL" or another. */
  readonly visaType?: string;
  readonly showVisaAnimation?: boolean;
  readonly visaStr?: string;
  readonly countryStr?: string;
  /** HTML. */
  readonly visaIntroStr?: string;
  readonly visaWindowDetails?: VisaWindow;
  readonly visaStageDetails?: readonly VisaStage[];
  readonly visaDocsMetaDetails?: VisaDocsMeta;
  readonly accountOwnerDetails?: VisaContact;
  readonly visaSpecialistDetails?: VisaContact;
  readonly visaHelpData?: readonly VisaHelpEntry[];
  readonly visaInfoFooter?: string;
}
