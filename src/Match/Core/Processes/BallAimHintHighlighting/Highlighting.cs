/*
 * Runs the aim hint: which balls to light, whether the player is aiming, and when to start and
 * stop. Highlighting reacts to a show and a hide condition and drives the highlighter, whose
 * change event then resets the condition that matters next. TargetAimState smooths the raw aim
 * prediction into a steady flag that conditions can listen to. Time moves only through Tick, and
 * TargetAimState isn't an ITicking, so it has to be ticked apart from Highlighting.
 */
using Common.Core.Common.Api;
using Common.Core.Processes.UserInputs.Api;
using Common.DataTypes;
using PlayerBallsTarget = Common.Core.Components.PlayerBallsTarget;

namespace Common.Core.Processes.BallAimHintHighlighting;

using BilliardBall = BilliardBall.BilliardBall;

public interface IBallsProvider
{
    List<BilliardBall> GetBallsToHighlight();
}

/// <summary>The balls that the player has to pot.</summary>
public sealed class BallsProvider(PlayerBallsTarget.IModel localPlayerBallsTargetModel, Components.Balls.IModel ballsModel) : IBallsProvider
{
    /// <summary>
    /// None means no group is assigned yet, so both groups are offered, solids first.
    /// </summary>
    public List<BilliardBall> GetBallsToHighlight() => localPlayerBallsTargetModel.targets == PlayerBallsTargets.None
        ? [.. Get(PlayerBallsTargets.Solids), .. Get(PlayerBallsTargets.Stripes)]
        : [.. Get(localPlayerBallsTargetModel.targets)];

    private BilliardBall[] Get(PlayerBallsTargets target) => ballsModel.GetUnPocketedBallsByTargetType(target);
}

public interface ITargetAimState
{
    event Action<bool>? onAimingChanged;

    /// <summary>The player aims at a ball that may be hit first.</summary>
    bool isAiming { get; }
}

/// <summary>Changes only when the aim has stayed on or off a ball for a while.</summary>
public sealed class TargetAimState(float aimGainTime, float aimLoseTime, Components.Predict.AimToTarget.IModel predictAimToTargetModel, IExternalTimer externalTimer)
    : ITargetAimState
{
    /// <summary>
    /// The prediction as last seen, which may differ from isAiming until the wait is over.
    /// </summary>
    private bool _isRawAiming;
    private DateTime _changeTime;

    public event Action<bool>? onAimingChanged;

    public bool isAiming { get; private set; }

    public void Tick()
    {
        if (_isRawAiming != predictAimToTargetModel.hasValue)
        {
            _isRawAiming = predictAimToTargetModel.hasValue;
            // Each flip of the raw value restarts the wait, with its own length for gaining and
            // for losing.
            _changeTime = externalTimer.utcNow.AddSeconds(_isRawAiming ? aimGainTime : aimLoseTime);
        }
        // With a gain time of 0.5, an aim found at second 10 counts from the first tick after
        // 10.5. If it is lost at 10.3, the raw value equals isAiming again and nothing is
        // announced.
        if (_isRawAiming == isAiming || externalTimer.utcNow <= _changeTime)
            return;
        // Set before the event, since listeners read isAiming again while handling it.
        isAiming = _isRawAiming;
        onAimingChanged?.Invoke(isAiming);
    }
}

/// <summary>Lights up the balls to aim at for a player who hesitates.</summary>
public sealed class Highlighting
{
    private readonly float _ballAimHintsConfigShowingTime;
    private readonly IBallAimHintHighlighter _ballAimHintHighlighter;
    private readonly IBallsProvider _ballsProvider;
    private readonly ICondition _showCondition;
    private readonly ICondition _hideCondition;
    private readonly List<ITicking> _tickings;

    public Highlighting(float showingTime, IBallAimHintHighlighter ballAimHintHighlighter, IBallsProvider ballsProvider,
        ICondition showCondition, ICondition hideCondition)
    {
        _ballAimHintsConfigShowingTime = showingTime;
        _ballAimHintHighlighter = ballAimHintHighlighter;
        _ballsProvider = ballsProvider;
        _showCondition = showCondition;
        _hideCondition = hideCondition;
        _showCondition.onConditionMet += OnShowConditionMet;
        _hideCondition.onConditionMet += OnHideConditionMet;
        _ballAimHintHighlighter.onHighlightingChanged += OnHighlightingChanged;
        // Picks out the conditions that need ticks once, here; purely event-driven ones are left
        // out.
        _tickings = [.. new[] { showCondition, hideCondition }.OfType<ITicking>()];
    }

    /// <summary>
    /// Undoes the three subscriptions of the constructor, after which no condition starts or stops
    /// the highlight through this object.
    /// </summary>
    public void Deinitialize()
    {
        _showCondition.onConditionMet -= OnShowConditionMet;
        _hideCondition.onConditionMet -= OnHideConditionMet;
        _ballAimHintHighlighter.onHighlightingChanged -= OnHighlightingChanged;
    }

    public void Tick()
    {
        foreach (var ticking in _tickings)
            ticking.Tick();
    }

    private void OnShowConditionMet()
    {
        // A show condition met during a highlight is ignored, so it neither extends the timer nor
        // changes the balls. The balls are fetched only at this moment.
        if (!_ballAimHintHighlighter.isHighlighting)
            _ballAimHintHighlighter.HighlightWithTimer(_ballsProvider.GetBallsToHighlight(), _ballAimHintsConfigShowingTime);
    }

    private void OnHideConditionMet()
    {
        if (_ballAimHintHighlighter.isHighlighting)
            _ballAimHintHighlighter.StopHighlightAnimated();
    }

    // the waiting begins anew from here
    private void OnHighlightingChanged() =>
        (_ballAimHintHighlighter.isHighlighting ? _hideCondition : _showCondition).Reset();
}
