using System.Collections;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;

namespace Client.Core.Messages;

/// <summary>One kind of announcement: the lamp dims, and words stand in the middle of the table.</summary>
/// <param name="look">Tells by its colour what kind of news it is.</param>
/// <param name="describe">What a message of this kind says.</param>
public sealed partial class BilliardCoreMessageUi(MessageLook look, Func<BilliardCoreMessage, MessageContent> describe) : KelvoBehavior
{
    /// <summary>A tap takes effect no earlier, so that every message can be read at a glance.</summary>
    private const float SafeMessageTime = .5f;

    private CanvasSkeleton _skeleton;
    private SimpleAnimationController _fadeAnimation;
    private Image _shade;
    private Node _content;
    private Text _title;
    private Text _description;
    private BallsRow _balls;
    private MessageContent _shown = null!;

    public void Setup(BilliardCoreMessage message)
    {
        _shown = describe(message);
        _fadeAnimation.SetNormalizedTimeWithStop(0);
        _content.sceneObject.SetActive(false);
        _title.text = _shown.title;
        _description.text = _shown.description;
        _balls.Show(_shown.balls);
        Arrange(_shown.description.Length > 0 || _shown.balls.Count > 0);
    }

    public IEnumerator StartShow(ICancellationToken cancellationToken)
    {
        var animation = _skeleton.Play(_shown.animation, false, 0);
        var track = _skeleton.tracks[0]!;
        yield return null;
        _content.sceneObject.SetActive(true);
        while (!animation.isFinished && !(cancellationToken.IsCancellationRequested() && track.trackTime > SafeMessageTime))
            yield return null;
        if (!animation.isFinished)
        {
            _fadeAnimation.Play(1);
            while (_fadeAnimation.isPlaying && !animation.isFinished)
                yield return null;
            animation.Pause();
        }
        _content.sceneObject.SetActive(false);
    }
}
