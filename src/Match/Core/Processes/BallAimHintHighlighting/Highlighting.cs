using Common.Core.Processes.UserInputs.Api;

namespace Common.Core.Processes.BallAimHintHighlighting;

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
        _tickings = [.. new[] { showCondition, hideCondition }.OfType<ITicking>()];
    }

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
