import type { AppThunk } from '#/store/storeTypes';

export const DATAVIZ_TOGGLED = 'DATAVIZ_TOGGLED';

/** Turns the visualisations of the custom page that the customer looks at on or off. */
export const toggleCustomPageVisualization =
  (visualizationToggled: boolean): AppThunk =>
  (dispatch, _getState, { router }) => {
    const customPageId = router.router.getState()?.params.customPageId;
    dispatch({ type: DATAVIZ_TOGGLED, payload: { customPageId, visualizationToggled } });
  };
