using System.Collections;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.AnimationController;
using SkelmoAnimationsLibrary;

namespace Common.Core.Common.Ui;

/// <summary>Praises a row of balls in the middle of the table.</summary>
public sealed partial class StreakMessageWidget : KelvoBehavior
{
    /// <summary>A tap takes effect no earlier, so that the message can be read at a glance.</summary>
    private const float SafeMessageTime = .5f;

    private CanvasSkeleton _skeleton;
    private TextLocalization _descriptionLocalization;
    private SimpleAnimationController _animationController;
    private UiInputClickRegistrator _skipClickRegistrator;

    /// <summary>Whoever shows the message cancels its token when this was clicked.</summary>
    public IUiInputClickRegistrator skipClickRegistrator => _skipClickRegistrator;

    public void Prepare()
    {
        _animationController.SetNormalizedTimeWithStop(0);
        _skeleton.sceneObject.SetActive(false);
    }

    /// <param name="asyncOperation">Finished when the message has gone.</param>
    public IEnumerator Show(int streakCount, ICancellationToken cancellationToken, AsyncOperation asyncOperation)
    {
        _animationController.SetNormalizedTimeWithStop(0);
        _skeleton.sceneObject.SetActive(true);
        _descriptionLocalization.Format(streakCount);
        var animation = _skeleton.Play(CoreMessages.Row, false, 0);
        var track = _skeleton.tracks[0]!;
        while (!animation.isFinished && !(cancellationToken.IsCancellationRequested() && track.trackTime > SafeMessageTime))
            yield return null;
        if (!animation.isFinished)
        {
            _animationController.Play(1);
            while (_animationController.isPlaying && !animation.isFinished)
                yield return null;
        }
        if (!animation.isFinished)
        {
            animation.Pause();
            animation.Reset();
        }
        _skeleton.sceneObject.SetActive(false);
        asyncOperation.SetFinished();
    }
}
