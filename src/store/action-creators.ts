export * as ActionCreators from './actions';
export * from './actions';
