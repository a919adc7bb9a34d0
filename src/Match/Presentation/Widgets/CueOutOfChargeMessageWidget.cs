using System.Collections;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Common.Ui;

/// <summary>Tells that the cue in hand has no charges left.</summary>
public sealed partial class CueOutOfChargeMessageWidget : KelvoBehavior
{
    private PingPongAnimationController _animationController;

    /// <summary>How long it should stay, in seconds.</summary>
    public float showDelay => 4;

    public IEnumerator Show() => Play(0, true);

    public IEnumerator Hide() => Play(1, false);

    private IEnumerator Play(float from, bool forward)
    {
        _animationController.SetNormalizedTimeWithStop(from);
        _animationController.Play(forward);
        while (_animationController.isPlaying)
            yield return null;
    }
}
