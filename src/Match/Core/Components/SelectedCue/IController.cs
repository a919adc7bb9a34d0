/*
 * Changes the cue in play. RefreshCueSpecificationContext and SetCuePredictConfig need a deck
 * first; SetBallRadius and ChangeCueDeck don't.
 */
using Common.Core.Configuration.Predict;
using Common.DataTypes;

namespace Common.Core.Components.SelectedCue;

public interface IController
{
    void RefreshCueSpecificationContext(float rawForce, CueLevelSpecification cueLevelSpecification, CuePredictParameters cuePredictParameters);
    void SetBallRadius(float ballRadius);
    void SetCuePredictConfig(PredictConfig predictConfig);
    void ChangeCueDeck(DeckContext deckContext);
}
