import type { Color } from '#/ui/primitives/StyleProps';

import type { RemoteImage } from './Link';

export interface VisaListEntry {
  readonly visaId: string;
  /** "ON_ARRIVAL" or another. */
  readonly visaType: string;
  readonly title: string;
  readonly body?: string;
  readonly visaStr: string;
  readonly updatesAvailable?: boolean;
}

/** What is told of a trip's visas before their process has begun. */
export interface VisaHome {
  readonly title?: string;
  readonly body?: string;
  readonly coverImage?: RemoteImage;
  /** As shown. */
  readonly departureDate?: string;
  readonly totalPax?: number;
}

export interface VisaHomeInfo extends VisaHome {
  readonly initialized?: boolean;
  readonly visaAvailable?: boolean;
  readonly visaList?: readonly VisaListEntry[];
}

export interface VisaSubstage {
  readonly title: string;
  readonly body?: string;
  readonly color?: Color;
  readonly icon?: string;
  readonly stageNotes?: string;
  readonly email?: string;
  readonly listCheckBox?: readonly {
    readonly text: string;
    readonly color?: Color;
    readonly icon?: string;
    readonly notes?: { readonly title: string; readonly text: string };
  }[];
  /** Addresses are paths on the main API. */
  readonly action?: {
    readonly granted?: { readonly url: string };
    readonly rejected?: { readonly url: string };
    readonly expedite?: { readonly link: string };
  };
}

export interface VisaStage {
  /** "NOT_STARTED" or another. */
  readonly stage: string;
  readonly active?: boolean;
  /** In the form "rgba(0,0,0,1)". */
  readonly color?: Color;
  readonly title: string;
  readonly body?: string;
  readonly footer?: { readonly icon?: string; readonly text: string; readonly color?: Color };
  readonly substages?: readonly VisaSubstage[];
}

export interface VisaOption {
  readonly label: string;
  readonly value: string;
}

/** The documents that are asked for depend on who travels. */
export interface VisaApplicant {
  readonly visaId: string;
  readonly maritalStatus: string;
  readonly employmentType: string;
}

export interface VisaDocument {
  readonly id: string;
  readonly name: string;
  /** HTML. */
  readonly details?: string;
  /** A sample of the document. */
  readonly url?: string;
}

/** Documents by the key of their category. */
export type VisaDocuments = Readonly<
  Record<string, { readonly categoryText: string; readonly items: readonly VisaDocument[] }>
>;

export interface VisaDocsMetaDetails {
  readonly title?: string;
  readonly body?: string;
  readonly maritialStatusMap?: readonly VisaOption[];
  readonly employmentTypeMap?: readonly VisaOption[];
  readonly selectedMaritialStatus?: string;
  readonly selectedEmploymentType?: string;
  /** Keyed by employment type and marital status, as in "SALARIED###MARRIED". */
  readonly docsCheckList?: Readonly<Record<string, VisaDocuments>>;
  readonly visaDocsFooter?: { readonly title?: string; readonly body?: string };
}

export interface VisaContact {
  readonly image?: RemoteImage;
  readonly name: string;
  readonly tag?: string;
  readonly mobileNumber?: string;
}

export interface VisaDetails {
  readonly visaId: string;
  /** "WINDOW_NOT_OPENED", "GRANTED" or another. */
  readonly visaStage: string;
  readonly visaType: string;
  /** The visa was granted, and nobody has celebrated it yet. */
  readonly showVisaAnimation?: boolean;
  readonly visaStr?: string;
  readonly countryStr?: string;
  /** HTML. */
  readonly visaIntroStr?: string;
  readonly visaInfoFooter?: string;
  readonly visaWindowDetails?: {
    readonly windowOpenTime: number;
    readonly currentTime: number;
    /** When the wait began. */
    readonly convertedTime: number;
    readonly title?: string;
    readonly body?: string;
  };
  readonly visaStageDetails?: readonly VisaStage[];
  readonly visaDocsMetaDetails?: VisaDocsMetaDetails;
  readonly accountOwnerDetails?: VisaContact;
  readonly visaSpecialistDetails?: VisaContact;
  /** Questions and answers in HTML. */
  readonly visaHelpData?: readonly { readonly q: string; readonly a: string }[];
}
