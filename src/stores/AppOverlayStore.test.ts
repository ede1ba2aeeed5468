import { AppOverlayStore } from './AppOverlayStore';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('lets the info card slide away with its content, but takes none from the next card', () => {
  const store = new AppOverlayStore();
  store.openInfoCardModal({ title: 'Paris' });
  store.closeInfoCardModal();
  expect(store.infoCardModal).toEqual({ isVisible: false, modalData: { title: 'Paris' } });
  jest.advanceTimersByTime(100);
  store.closeInfoCardModal();
  store.openInfoCardModal({ title: 'Rome' });
  jest.advanceTimersByTime(200);
  expect(store.infoCardModal).toEqual({ isVisible: true, modalData: { title: 'Rome' } });

  store.closeInfoCardModal();
  jest.advanceTimersByTime(200);
  expect(store.infoCardModal).toEqual({ isVisible: false, modalData: {} });
});

it('leads back to the previous screen after a login, unless another one was wanted', () => {
  const store = new AppOverlayStore();
  const params = { slug: 'goa' };
  store.onLoginIndentModalOpen('Please log in', 'WishList', params);
  expect(store.loginIndentParams).toEqual({ slug: 'goa' });
  store.onLoginIndentModalOpen('Please log in', '', params);
  expect(store.loginIndentParams).toEqual({ slug: 'goa', goToPrevScreen: true });
  expect(params).toEqual({ slug: 'goa' });

  store.onLoginIndentModalClose();
  expect(store).toMatchObject({
    isLoginIndentModalOpen: false,
    loginIndentContent: '',
    loginIndentParams: null,
  });
});
