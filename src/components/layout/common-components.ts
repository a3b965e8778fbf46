import { Button } from '../buttons/button';
import { ButtonWithImage } from '../buttons/button-with-image';
import { Card, CardSection } from '../cards/card';
import { TitleImageRow } from '../cards/title-image-row';
import { MultiLineHeader } from '../headers/multi-line-header';
import { OldSpinner } from '../progress/old-spinner';
import { AbsoluteSpinner, FullScreenSpinner, Spinner } from '../progress/spinners';
import { TutorialStepNumber } from '../progress/tutorial-step-number';
import { DetailScreenSectionHeader } from '../section-headers/detail-screen-section-header';
import { InspectionSectionHeader } from '../section-headers/inspection-section-header';
import { LoadingInspectionSectionHeader } from '../section-headers/loading-inspection-section-header';
import { PostPublishScreenSectionHeader } from '../section-headers/post-publish-screen-section-header';
import { SectionHeader } from '../section-headers/section-header';
import { SectionHeaderWithDownArrow } from '../section-headers/section-header-with-down-arrow';
import { SectionRightComponent } from '../section-headers/section-right-component';
import { SingleInspectionItemHeader } from '../section-headers/single-inspection-item-header';
import { SellerSlider } from '../slider/seller-slider';
import { Slider } from '../slider/slider';
import { HorizontalDivider, VerticalDivider } from './dividers';
import { FullScreenMessageView } from './full-screen-message-view';
import { DotSeprator, HorizontalTransparentSeparator, VerticalTransparentSeparator } from './separators';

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
