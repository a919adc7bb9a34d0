/*
 * Builds a cue from two CueStick graphics, the shadow and the cue itself, which both draw with the
 * one painter kept here. The painter is made on first use and released when the cue is destroyed.
 */
using Art.Table;
using Common.Core.Visualizers.Table;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Visualizers.Cue;

public sealed partial class CueVisualization
{
    private CuePainter? _painter;
    private TableLayout _layout;

    /// <summary>Sharp for the window as it is now.</summary>
    internal CuePainter painter
    {
        get
        {
            var layout = new TableLayout((int)engine.screenSize.X, (int)engine.screenSize.Y);
            // A new window size disposes the old painter, so fetch it for each drawing instead of
            // keeping it.
            if (_painter != null && _layout == layout)
                return _painter;
            _painter?.Dispose();
            _layout = layout;
            return _painter = new CuePainter(look, TableShapes.eightBall, layout);
        }
    }

    protected override Node Build() =>
        Box(
            new Node("Shadow").With<CueStick>(shadow => SetUp(shadow, true)).As(out _cueShadow),
            new Node("Cue").With<CueStick>(cue => SetUp(cue, false)).As(out _cue));

    protected override void OnDestroyed() => _painter?.Dispose();

    private void SetUp(CueStick stick, bool isShadow)
    {
        // CueStick reaches the painter through its owner, so this has to be set before it draws.
        stick.owner = this;
        stick.isShadow = isShadow;
        stick.sortOrder = isShadow ? TableLayers.CueShadow : TableLayers.Cue;
    }
}
