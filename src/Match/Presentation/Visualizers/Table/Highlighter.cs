/*
 * Holds two glowing discs in a pocket, one for each lit state. SetState switches between them, and
 * OnUpdate lets the lit one breathe by changing its alpha.
 */
using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>Lights a pocket from inside: while it may be called, and once it is.</summary>
public sealed class Highlighter : KelvoBehavior, IPocketHighlighter
{
    private const float BreathSeconds = 1.6f;
    private const float CallingStrength = 0.5f;

    private PocketLight _callingDisc = null!;
    private PocketLight _calledDisc = null!;
    private PocketHighlightState _state;

    public float radius { get; init; }

    public void SetState(PocketHighlightState state)
    {
        // Both discs are built inactive and switched only when the state changes.
        if (_state == state)
            return;
        _state = state;
        _callingDisc.sceneObject.SetActive(state == PocketHighlightState.Calling);
        _calledDisc.sceneObject.SetActive(state == PocketHighlightState.Called);
    }

    /// <summary>
    /// Alpha belongs to the breathing in OnUpdate, so a new color takes over the present one.
    /// </summary>
    public void SetCalledColor(Color color) => _calledDisc.color = color.WithAlpha(_calledDisc.color.a);

    protected override Node Build() =>
        Nodes.Box(
            new Node("Calling").Active(false).As(out _callingDisc),
            new Node("Called").Active(false).As(out _calledDisc))
        .Style(_ => SetUp(_callingDisc), _ => SetUp(_calledDisc));

    protected override void OnUpdate()
    {
        if (_state == PocketHighlightState.Disabled)
            return;
        // Swings between 0.7 and 1 once in BreathSeconds; the calling disc, at half strength,
        // between 0.35 and 0.5.
        var breath = 0.85f + 0.15f * MathF.Cos(frame.time * MathF.Tau / BreathSeconds);
        if (_state == PocketHighlightState.Called)
            _calledDisc.color = _calledDisc.color.WithAlpha(breath);
        else
            _callingDisc.color = _callingDisc.color.WithAlpha(breath * CallingStrength);
    }

    private void SetUp(PocketLight disc)
    {
        // The radius is set after construction, so the discs can take it only when the nodes are
        // built.
        disc.radius = radius;
        disc.color = PocketLight.mint;
        disc.sortOrder = TableLayers.PocketLight;
    }
}
