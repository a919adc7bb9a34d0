/*
 * Works out the force, accuracy, spin, bounce and prediction coefficients of the current
 * participant's cue and hands them to the selected-cue controller. Each value starts from the cue
 * deck, where the charge decides which specification applies, and then passes through the
 * participant's booster. SetCurrentParticipant sends a whole new deck, while
 * RefreshCueSpecification sends only the numbers. Values are computed on each call and not kept,
 * so a change in charges reaches the controller only when one of these two methods runs.
 */
using Common.Core.Components.SelectedCue;
using Common.Core.Pool8Match.Boosters;
using Common.Core.Pool8Match.Participant;
using Common.DataTypes;
using Core.Configs.Cues;

namespace Client.Core.Turn;

/// <summary>
/// Puts the cue of the participant whose turn it is on the table, with what it can do now: less without a charge, more
/// with a booster.
/// </summary>
public sealed class BilliardControllerDecorator
{
    /// <summary>
    /// Takes the place of a missing booster, so the getters can call the booster without a null
    /// check.
    /// </summary>
    private static readonly Pool8MatchCoreParametersBooster _noBooster = new([]);

    private readonly IController _selectedCueController;
    private readonly CuesConfig _cuesConfig;
    /// <summary>
    /// The null! holds only until the constructor calls SetCurrentParticipant, which assigns the
    /// field before anything reads it.
    /// </summary>
    private Participant _currentParticipant = null!;
    private Pool8MatchCoreParametersBooster _currentParticipantCoreParametersBooster = _noBooster;

    public BilliardControllerDecorator(IController selectedCueController, CuesConfig cuesConfig,
        Participant participant, Pool8MatchCoreParametersBooster? booster)
    {
        _selectedCueController = selectedCueController;
        _cuesConfig = cuesConfig;
        SetCurrentParticipant(participant, booster);
    }

    /// <summary>
    /// The shape that the booster's TryApply methods share, which lets Apply serve all six values.
    /// The value is changed in place through the ref.
    /// </summary>
    private delegate bool Boost(ref float value);

    private Common.Core.Pool8Match.Context.Participant.CueDeck deck => _currentParticipant.cuesDeckModel.context;

    /// <summary>
    /// Chosen again on each read: a consumable charge with 0 left gives the beginner's
    /// specification, with 1 or more the current level's.
    /// </summary>
    private CueLevelSpecification defaultSpecification => HasCurrentParticipantCueCharge()
        ? deck.cue.progression.currentLevelSpecification
        : deck.cue.progression.beginnersSpecification;

    public void SetCurrentParticipant(Participant participant, Pool8MatchCoreParametersBooster? booster)
    {
        // Both fields have to be set before the deck is generated, because its specification is
        // computed from them.
        _currentParticipant = participant;
        _currentParticipantCoreParametersBooster = booster ?? _noBooster;
        _selectedCueController.ChangeCueDeck(GenerateControllerCuesDeckContext());
    }

    public void RefreshCueSpecification()
    {
        // Goes through the same getters as a new deck does, so the current charge and booster are
        // both taken into account.
        var specification = GenerateCueLevelSpecification();
        _selectedCueController.RefreshCueSpecificationContext(specification.force, specification, new CuePredictParameters
        {
            accuracyPredictCoefficient = GetAccuracyPredictCoefficient(),
            bouncePredictCoefficient = GetBouncePredictCoefficient(),
        });
    }

    public bool HasCurrentParticipantCueCharge()
    {
        var charges = _currentParticipant.cueChargesModel;
        // A charge that isn't consumable counts whatever its number; a consumable one needs at
        // least 1.
        return !charges.IsConsumableCharge() || charges.GetCurrentChargesCount() > 0;
    }

    public float GetCueDefaultForce() => defaultSpecification.force;

    public float GetCueDefaultAccuracy() => defaultSpecification.accuracy;

    public float GetCueDefaultSpin() => defaultSpecification.spin;

    public float GetCueDefaultBounce() => defaultSpecification.bounce;

    public float GetDefaultAccuracyPredictCoefficient() => deck.accuracyPredictCoefficient;

    public float GetDefaultBouncePredictCoefficient() => deck.bouncePredictCoefficient;

    public float GetCueForce() => Apply(GetCueDefaultForce(), _currentParticipantCoreParametersBooster.TryApplyForceBoost);

    public float GetCueAccuracy() => Apply(GetCueDefaultAccuracy(), _currentParticipantCoreParametersBooster.TryApplyAccuracyBoost);

    public float GetCueSpin() => Apply(GetCueDefaultSpin(), _currentParticipantCoreParametersBooster.TryApplySpinBoost);

    public float GetCueBounce() => Apply(GetCueDefaultBounce(), _currentParticipantCoreParametersBooster.TryApplyBounceBoost);

    public float GetAccuracyPredictCoefficient() =>
        Apply(GetDefaultAccuracyPredictCoefficient(), _currentParticipantCoreParametersBooster.TryApplyAccuracyPredictBoost);

    public float GetBouncePredictCoefficient() =>
        Apply(GetDefaultBouncePredictCoefficient(), _currentParticipantCoreParametersBooster.TryApplyBouncePredictBoost);

    private static float Apply(float value, Boost boost)
    {
        // Works on the method's own copy, so the default stays as it was. The bool is dropped: the
        // result is whatever the booster left in value.
        boost(ref value);
        return value;
    }

    private CueLevelSpecification GenerateCueLevelSpecification() => new()
    {
        accuracy = GetCueAccuracy(),
        force = GetCueForce(),
        spin = GetCueSpin(),
        bounce = GetCueBounce(),
    };

    private DeckContext GenerateControllerCuesDeckContext()
    {
        var context = _cuesConfig.CreateDeckContext(
            deck.cue.cueKey, deck.cue.progression.levelIndex, GenerateCueLevelSpecification());
        // A participant who isn't the local player gets the locked prediction config in place of
        // the cue's own.
        if (!_currentParticipant.isLocalPlayer)
            context.cue.predictConfig = _cuesConfig.lockedPredictConfig;
        return context;
    }
}
