// What runs before the first screen imports an action from its own file: all of them would hold up the start.
export * as ActionCreators from './actions';
export * from './actions';
