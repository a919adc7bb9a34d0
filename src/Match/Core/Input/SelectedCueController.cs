/*
 * Passes the raw force, cue level specification and predict parameters unchanged to the selected
 * cue component, which shares the method name but not the interface.
 */
using Common.Core.Components.SelectedCue;
using Common.DataTypes;

namespace Common.Core.Input;

public sealed class SelectedCueController(IController selectedCueController) : ISelectedCueController
{
    public void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters) =>
        selectedCueController.RefreshCueSpecificationContext(rawForce, cueLevelSpecification, cuePredictParameters);
}
