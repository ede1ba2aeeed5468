import { defineStore } from './machinery/defineStore';

export type WelcomeStoriesOpenType = 'LOGIN' | 'NEW_USER' | 'CAMPAIGN';

type Params = Readonly<Record<string, unknown>>;

const CLOSED_INFO_CARD: { isVisible: boolean; modalData: Params } = { isVisible: false, modalData: {} };

/** Long enough for the card to slide away with its content. */
const INFO_CARD_CLOSING_TIME = 150;

/** What is open above every screen: the info card, the login invitation, the welcome stories and a story batch. */
export class AppOverlayStore {
  infoCardModal = CLOSED_INFO_CARD;

  isLoginIndentModalOpen = false;
  /** Without a message the invitation shows its own. */
  loginIndentContent = '';
  /** The screen that opens after the login; the previous one when it is empty. */
  loginIndentScreen = '';
  loginIndentParams: Params | null = null;

  /** Why the welcome stories are open; empty while they are closed. */
  welcomeStoriesModalOpenType: WelcomeStoriesOpenType | '' = '';
  /** The batch whose stories are shown; empty while none are. */
  storyBatchId = '';

  private infoCardTimer?: ReturnType<typeof setTimeout> = undefined;

  constructor() {
    defineStore(this);
  }

  openInfoCardModal(modalData: Params) {
    clearTimeout(this.infoCardTimer);
    this.infoCardModal = { isVisible: true, modalData };
  }

  closeInfoCardModal() {
    clearTimeout(this.infoCardTimer);
    this.infoCardModal = { ...this.infoCardModal, isVisible: false };
    this.infoCardTimer = setTimeout(() => {
      this.infoCardModal = CLOSED_INFO_CARD;
    }, INFO_CARD_CLOSING_TIME);
  }

  onLoginIndentModalOpen(message = '', screen = '', params?: Params | null) {
    this.isLoginIndentModalOpen = true;
    this.loginIndentContent = message;
    this.loginIndentScreen = screen;
    if (params) this.loginIndentParams = screen ? params : { ...params, goToPrevScreen: true };
  }

  onLoginIndentModalClose() {
    this.isLoginIndentModalOpen = false;
    this.loginIndentContent = '';
    this.loginIndentScreen = '';
    this.loginIndentParams = null;
  }

  onWelcomeStoriesModalOpen(openType: WelcomeStoriesOpenType) {
    this.welcomeStoriesModalOpenType = openType;
  }

  onWelcomeStoriesModalClose() {
    this.welcomeStoriesModalOpenType = '';
  }

  openStoryModal(batchId: string) {
    this.storyBatchId = batchId;
  }

  onCloseStoryModal() {
    this.storyBatchId = '';
  }
}
