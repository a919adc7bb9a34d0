/*
 * Mirrors the opponent's cue pull on a gauge. Prepare sets the cue's look, and then each
 * SetCuePosition turns a local position into a share of the gauge's height.
 */
using System.Numerics;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.Visualizers.Cue;
using Orvex;

namespace Common.Core.Pool8.UI;

/// <summary>Shows how far the opponent pulls the cue.</summary>
public sealed class OpponentCueForceWidget : KelvoBehavior, ICuePullInputView
{
    private PullGaugePicture _cue;

    public Vector3 defaultLocalPosition => Vector3.Zero;
    public float maxOffset => rect.size.Y;
    public Curve hitMovementCurve => PullSliderPicture.hitMovementCurve;

    /// <param name="cuePreviewTemplate">Of the opponent's cue.</param>
    public void Prepare(SceneObject cuePreviewTemplate) => _cue.SetCue(cuePreviewTemplate.GetComponent<CuePreview>()!.look);

    /// <summary>
    /// Pulling back lowers Y, so the difference is positive: at a height of 200, Y = -50 gives 50 /
    /// 200 = .25.
    /// </summary>
    public void SetCuePosition(Vector3 localPosition) => _cue.pull = (defaultLocalPosition.Y - localPosition.Y) / maxOffset;

    protected override Node Build() => HudParts.PullGauge(out _cue);
}
