/*
 * Shows a curtain whose hole and hint both follow the play button of the sample widgets. Build
 * makes the widgets, the curtain and the two prefabs that ShowExample uses, so it has to run
 * first.
 */
using Common.Ui.StencilHole;
using Orvex;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Ui.Templates.Samples;

/// <summary>A curtain with a hole over what the player is to press, for the gallery.</summary>
[Original("Samples/Curtain")]
public sealed class SampleCurtain : KelvoBehavior, IExample
{
    private SampleWidgets _widgets;
    private CurtainOverlayWidget _curtain;
    private PreparableSelfPositionActualizeWidget _holePrefab;
    private PreparableSelfPositionActualizeWidget _hintPrefab;

    public void ShowExample()
    {
        _widgets.ShowExample();
        var target = _widgets.playButton;
        // Without this, showing the example again would add a second hole and hint.
        _curtain.Clear();
        _curtain.AddFollowingStencilHole(_holePrefab, target);
        _curtain.AddFollowingOverlayItem(_hintPrefab, target);
    }

    protected override Node Build()
    {
        Original(Hole, out _holePrefab);
        Original(static () => Box(ToolTip("Your first match", "Press here and meet your opponent.").Width(360).Fit(false).At(Anchor.Bottom, 0, 70)), out _hintPrefab);
        // The curtain comes after the widgets, to lie over them.
        return Box(New(out _widgets).Fill(), New(out _curtain).Fill()).Fill();
    }
}
