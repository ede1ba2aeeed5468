/*
 * Registers the three testimonial screens and the parameters that each one takes. Every screen is
 * imported when its `load` runs.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

import type { TestimonialVideoFile } from './TestimonialVideoFile';

/**
 * Merged into the shared interface, which lets `ScreenProps<'TestimonialUploadPreview'>` know that
 * `file` is there.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    TestimonialTermsAndCondition: undefined;
    TestimonialUploadPreview: { file: TestimonialVideoFile };
    TestimonialUploadSuccess: undefined;
  }
}

export const testimonialRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    TestimonialTermsAndCondition: {
      load: async () =>
        (await import('./TestimonialTermsAndConditionScreen')).TestimonialTermsAndConditionScreen,
      openToLinks: [],
    },
    TestimonialUploadPreview: {
      load: async () => (await import('./TestimonialUploadPreviewScreen')).TestimonialUploadPreviewScreen,
    },
    TestimonialUploadSuccess: {
      // With the gesture off, a swipe doesn't lead back to the terms after the upload.
      load: async () => (await import('./TestimonialUploadSuccessScreen')).TestimonialUploadSuccessScreen,
      options: { gestureEnabled: false },
    },
  },
};
