/*
 * Runs the steps that describe the car, all on one route. The `screen` parameter picks the title,
 * the progress and the body. Each body gets the same `answers` object and reports the seller's
 * choice to the method for its step, while the car that `answers` holds feeds the title and the
 * search for models. What a step can offer comes from the catalogue hooks, the remote config, the
 * store or the route's parameters.
 */
import { useState } from 'react';
import { useScreenChange } from '@/components/buttons/double-tap';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTimer } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { useAppSelector } from '@/store/hooks';
import { cityChoices } from '../cities';
import type { CarStepParams } from '../params';
import { WizardScreen } from '../wizard-screen';
import { BodyTypeGrid } from './body-type-grid';
import { MakesGrid } from './makes-grid';
import { lookOf, yearChoices } from './rules';
import { SearchList } from './search-list';
import { StepHeading, StepList, StepRow } from './step-list';
import { type Answers, useAnswers } from './use-answers';
import { useMakes, useModels } from './use-catalogue';

type StepProps = { heading: string; answers: Answers; params: CarStepParams };

/** Long enough for the tile to show that it was chosen. */
const BODY_TYPE_PAUSE_MS = 20;

/**
 * The bodies are function declarations further down, so they are hoisted. As `const` arrows they
 * would not exist yet when this object is built.
 */
const BODIES = {
  makes: Makes,
  models: Models,
  year: Years,
  specifications: Specifications,
  trim: Trims,
  city: Cities,
};

/** The six steps that describe the car. The parameter `screen` says which one this is. */
export function SellFlowPhase1({ route }: ScreenProps<'sell_flow1'>) {
  const params = route.params ?? {};
  const answers = useAnswers(params);
  // The car may hold more than this step should show, so `lookOf` cuts the title: at `models` it
  // is the make alone, at `year` make and model.
  const { title, progress, heading, carTitle } = lookOf(params.screen, answers.car);
  // Without a `screen` there is no body, and `lookOf` gives blank texts and a progress of 0.
  const Body = params.screen && BODIES[params.screen];

  return (
    <WizardScreen step={title} progress={progress} carTitle={carTitle}>
      {Body && <Body heading={heading} answers={answers} params={params} />}
    </WizardScreen>
  );
}

function Makes({ heading, answers }: StepProps) {
  const makes = useMakes();
  // Nothing sets this back to false: after the first focus the grid stays away for as long as the
  // step is mounted.
  const [isGridHidden, setGridHidden] = useState(false);
  useScreenChange(isGridHidden);
  const grid = <MakesGrid label="Choose from popular makes" callback={({ name }) => answers.make(name)} />;

  return (
    <SearchList
      {...makes}
      placeholder={heading}
      above={!isGridHidden && grid}
      onFocus={() => setGridHidden(true)}
      onChoose={answers.make}
    />
  );
}

function Models({ heading, answers }: StepProps) {
  const { models, kindsOf } = useModels(answers.car.make);
  return (
    <SearchList
      {...models}
      placeholder={heading}
      onChoose={(model) => answers.model(model, kindsOf(model))}
    />
  );
}

function Years({ heading, answers }: StepProps) {
  const { max_year = 0, cutoff_sell_year = 0 } = FirebaseManager.sharedInstance.remoteConfig;

  // With a newest year of 2025 and a cutoff of 2023 the rows are 2025, 2024, 2023 and "Older",
  // which answers 2022 with `isOlder` set.
  return (
    <StepList pinned={<StepHeading>{heading}</StepHeading>}>
      {yearChoices(max_year, cutoff_sell_year).map(({ label, year, isOlder }) => (
        <StepRow key={label} label={label} onPress={() => answers.year(year, isOlder)} />
      ))}
    </StepList>
  );
}

function Specifications({ heading, answers, params: { bodyTypeList = [] } }: StepProps) {
  const specifications = useAppSelector((state) => state.sell.regionalSpecs);
  // Set only while the body type is being asked for: `specs` alone marks the row and opens the
  // grid, `bodyType` then marks the tile.
  const [chosen, setChosen] = useState<{ specs: number; bodyType?: string }>();
  const pause = useTimer();

  function chooseSpecs(specs: number) {
    // Two or more body types need the grid, and pressing another row starts that choice afresh. A
    // single one is taken without asking, and with none the answer carries an empty string.
    if (bodyTypeList.length > 1) setChosen({ specs });
    else answers.specification(specs, bodyTypeList[0] ?? '');
  }

  function chooseBodyType(specs: number, bodyType: string) {
    setChosen({ specs, bodyType });
    pause.start(() => {
      // Closes the grid before the answer goes out, so a return to this step while it is mounted
      // starts unmarked. The answer uses the arguments, not the cleared state.
      setChosen(undefined);
      answers.specification(specs, bodyType);
    }, BODY_TYPE_PAUSE_MS);
  }

  return (
    <StepList pinned={<StepHeading>{heading}</StepHeading>}>
      {specifications.map(({ title, value }) => (
        <StepRow
          key={value}
          label={title}
          isChosen={value === chosen?.specs}
          onPress={() => chooseSpecs(value)}
        />
      ))}
      {chosen && (
        <BodyTypeGrid
          names={bodyTypeList}
          chosen={chosen.bodyType}
          onChoose={(bodyType) => chooseBodyType(chosen.specs, bodyType)}
        />
      )}
    </StepList>
  );
}

/**
 * An unknown trim is answered with an empty string. Its row does not depend on `trimList`, so the
 * step can be answered even when the list is empty or was not passed.
 */
function Trims({ heading, answers, params: { trimList = [] } }: StepProps) {
  return (
    <StepList pinned={<StepHeading>{heading}</StepHeading>}>
      {trimList.map((trim) => (
        <StepRow key={trim} label={trim} onPress={() => answers.trim(trim)} />
      ))}
      <StepRow isApart label="I don't know the trim" onPress={() => answers.trim('')} />
    </StepList>
  );
}

function Cities({ heading, answers }: StepProps) {
  return (
    <StepList pinned={<StepHeading>{heading}</StepHeading>}>
      {cityChoices().map((city) => (
        <StepRow key={city} label={city} onPress={() => answers.city(city)} />
      ))}
    </StepList>
  );
}
