using System.Collections;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Common.Ui;

/// <summary>A line of news that comes, stays as long as its caller wants and goes.</summary>
public sealed partial class SmallMessageWidget(string textKey, bool isPrompt = false) : KelvoBehavior
{
    private SimpleAnimationController _animationController;
    private Clip _showClip;
    private Clip _hideClip;

    /// <summary>How long it should stay, in seconds.</summary>
    public float showDelay => 2.5f;

    public IEnumerator Show() => Play(_showClip);

    public IEnumerator Hide() => Play(_hideClip);

    private IEnumerator Play(Clip clip)
    {
        _animationController.SetAnimationClip(clip);
        _animationController.SetNormalizedTimeWithStop(0);
        _animationController.Play(1);
        while (_animationController.isPlaying)
            yield return null;
    }
}
