using System.Collections;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.AnimationController;
using SkelmoAnimationsLibrary;

namespace Common.Core.Hud;

/// <summary>An announcement: the lamp dims, and words stand in the middle of the table for as long as their animation lasts.</summary>
/// <param name="look">Tells by its colour what kind of news it is.</param>
/// <param name="more">Stands below the title when the message has no second line.</param>
public sealed partial class MessageView(MessageLook look, Node? more = null) : KelvoBehavior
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
    private ParticleSystem _confetti;
    private SkelmoAnimationHandler? _animation;

    public bool isPlaying => _animation is { isFinished: false };
    public bool canStop => _skeleton.tracks is [{ trackTime: > SafeMessageTime }, ..];

    /// <param name="message">What it says and how long.</param>
    /// <param name="cancellationToken">Sends it off early.</param>
    public IEnumerator Show(MessageContent message, ICancellationToken? cancellationToken = null)
    {
        Play(message);
        yield return null;
        _content.sceneObject.SetActive(true);
        if (message.animation == CoreMessages.Victory)
            _confetti.Play();
        while (isPlaying && !(canStop && cancellationToken?.IsCancellationRequested() == true))
            yield return null;
        if (isPlaying)
        {
            _fadeAnimation.Play(1);
            while (_fadeAnimation.isPlaying && isPlaying)
                yield return null;
        }
        Hide();
    }

    public void Hide()
    {
        Stop();
        _fadeAnimation.SetNormalizedTimeWithStop(0);
        _content.sceneObject.SetActive(false);
    }

    /// <summary>As it is seen now.</summary>
    public void Stop()
    {
        _animation?.Pause();
        _animation = null;
    }

    private void Play(MessageContent message)
    {
        Hide();
        _title.text = message.title;
        _description.text = message.description;
        _balls.Show(message.balls);
        Arrange(message.description.Length > 0 || message.balls.Count > 0 || message.hasMore);
        _animation = _skeleton.Play(message.animation, false, 0);
    }
}
