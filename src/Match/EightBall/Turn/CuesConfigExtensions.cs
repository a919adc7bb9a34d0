/*
 * Builds the deck context of a cue from three sources. The specification and level come from the
 * caller, the force scale, prediction config and prefabs from the cue's own config entry, and the
 * prediction coefficients from values shared by the whole config. BilliardControllerDecorator
 * passes in a specification that already reflects charge and booster.
 */
using Common.Core.Components.SelectedCue;
using Common.DataTypes;
using Core.Configs.Cues;

namespace Client.Core.Turn;

public static class CuesConfigExtensions
{
    /// <summary>The cue as a table wants it, with the aiming lines that every cue has.</summary>
    public static DeckContext CreateDeckContext(this CuesConfig cuesConfig, string cueKey, int levelIndex, CueLevelSpecification specification)
    {
        // An unknown key stops here with its name in the message, instead of as a null reference
        // further down.
        var cue = cuesConfig.GetCueConfig(cueKey) ?? throw new ArgumentException($"There is no cue \"{cueKey}\"");
        return new DeckContext
        {
            cue = new DeckContext.Cue
            {
                key = cueKey,
                levelIndex = levelIndex,
                cueRawForce = specification.force,
                cueLevelSpecification = specification,
                predict = new CuePredictParameters
                {
                    accuracyPredictCoefficient = cuesConfig.accuracyPredictCoef,
                    bouncePredictCoefficient = cuesConfig.bouncePredictCoef,
                },
                forceControlScale = cue.forceControlScale,
                predictConfig = cue.predictConfig,
                cuePrefab = cue.viewConfig.cueCorePrefab,
                cuePreviewPrefab = cue.viewConfig.cuePreviewPrefab,
            },
        };
    }
}
