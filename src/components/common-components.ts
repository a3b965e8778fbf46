import { Button } from './button';
import { ButtonWithImage } from './button-with-image';
import { Card, CardSection } from './card';
import { HorizontalDivider, VerticalDivider } from './dividers';
import { FullScreenMessageView } from './full-screen-message-view';
import { MultiLineHeader } from './multi-line-header';
import { DetailScreenSectionHeader } from './section-headers/detail-screen-section-header';
import { InspectionSectionHeader } from './section-headers/inspection-section-header';
import { LoadingInspectionSectionHeader } from './section-headers/loading-inspection-section-header';
import { PostPublishScreenSectionHeader } from './section-headers/post-publish-screen-section-header';
import { SectionHeader } from './section-headers/section-header';
import { SectionHeaderWithDownArrow } from './section-headers/section-header-with-down-arrow';
import { SectionRightComponent } from './section-headers/section-right-component';
import { SingleInspectionItemHeader } from './section-headers/single-inspection-item-header';
import { DotSeprator, HorizontalTransparentSeparator, VerticalTransparentSeparator } from './separators';
import { SellerSlider } from './slider/seller-slider';
import { Slider } from './slider/slider';
import { AbsoluteSpinner, FullScreenSpinner, OldSpinner, Spinner } from './spinners';
import { TitleImageRow } from './title-image-row';
import { TutorialStepNumber } from './tutorial-step-number';

/** The smaller components by name. A screen imports a component's own file: this one loads them all. */
export const CommonComponents = {
  Button,
  Card,
  CardSection,
  AbsoluteSpinner,
  FullScreenSpinner,
  OldSpinner,
  Spinner,
  Slider,
  TutorialStepNumber,
  ButtonWithImage,
  DotSeprator,
  HorizontalTransparentSeparator,
  VerticalTransparentSeparator,
  MultiLineHeader,
  HorizontalDivider,
  VerticalDivider,
  TitleImageRow,
  SellerSlider,
  FullScreenMessageView,
  DetailScreenSectionHeader,
  InspectionSectionHeader,
  LoadingInspectionSectionHeader,
  PostPublishScreenSectionHeader,
  SectionHeader,
  SectionHeaderWithDownArrow,
  SingleInspectionItemHeader,
  SectionRightComponent,
};
