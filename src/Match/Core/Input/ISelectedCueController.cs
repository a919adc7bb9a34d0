/*
 * Contract for refreshing the selected cue's specification context for a raw force.
 */
using Common.DataTypes;

namespace Common.Core.Input;

public interface ISelectedCueController
{
    void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters);
}
