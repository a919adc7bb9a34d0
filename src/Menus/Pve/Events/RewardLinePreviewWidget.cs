using System.Collections;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Pve.Events.RewardLine;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.SoundManager;
using SkiaSharp;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Events;

public abstract class RewardLinePreviewWidget(SKColor color, string icon, string titleKey) : EventPreviewWidget(color, icon, titleKey), IExample
{
    private readonly Clip _gain = new("gain", .9f);
    private ProgressBarCounterAnimationWidget _progressBar;
    private Text _addedCountText;
    private SceneObject _allCollectedCheck;
    private ProgressView _shown;
    private ISound? _counterLoopedSound;

    public int shownPoints => _shown.points;

    public void Fill(BaseRunningState view, BadgesCount badgesCount)
    {
        Fill(ConvertState(view), view.endTimeLeftProvider, badgesCount);
        var stage = (_shown = view.progressView).nextStageProgress;
        ShowNextReward(view);
        _allCollectedCheck.SetActive(view.rewardViews.All(reward => reward.state == RewardView.State.Collected));
        _progressBar.Fill(stage.currentTokens, stage.currentTokens, stage.maxTokens);
        _gain.Apply(0);
    }

    /// <summary>The bar stops at the end of the stage that it shows; the next fill brings the next.</summary>
    public virtual IEnumerator AddProgress(int newPoints, ICancellationToken token)
    {
        var (added, stage) = (newPoints - _shown.points, _shown.nextStageProgress);
        _addedCountText.text = $"+{added}";
        _progressBar.Fill(stage.currentTokens, Math.Min(stage.currentTokens + added, stage.maxTokens), stage.maxTokens);
        _counterLoopedSound = SoundsConfigContainer.PlayUi(sounds => sounds.hardCurrencyCounterChangeSoundName)?.SetLooped(true);
        yield return _gain.Play(token);
        StopCounterSound();
    }

    public IEnumerator PlayStateChangingAnimation(BaseRunningState view, ICancellationToken token) => PlayStateChangingAnimation(ConvertState(view), token);

    public void ShowExample() => Fill(PveExamples.RewardLine(10, 20, 50, 90), default);

    protected abstract void ShowNextReward(BaseRunningState view);

    /// <summary>In a square of 80.</summary>
    protected abstract Node BuildNextReward();

    protected override void OnDisabled() => StopCounterSound();

    protected override Node Build()
    {
        var added = Text("", CardNumber).At(Anchor.TopRight).As(out _addedCountText);
        var poster = BuildPoster(
            ProgressBar(Palette.honey, 40, out ProgressBarWidget _).Add(BarText(out _)).As(out _progressBar),
            Group(
                Box(BuildNextReward(), Check().At(Anchor.TopRight, Space.Snug, Space.Snug).As(out _allCollectedCheck))
                    .Size(80, 80).At(Anchor.TopLeft, Space.Cards, -Space.Cards),
                added));
        _gain.Track(value => _progressBar.SetProgress(value), 0, 1)
            .Track(value => picture.Scale(value), (0, 1), (.15f, 1.18f), (.4f, 1))
            .Track(value => added.rect.anchoredPosition = new(-140, value), -70, -24, ease: Ease.Out)
            .Track(value => added.alpha = value, (0, 0), (.1f, 1), (.7f, 1), (.9f, 0));
        return poster;
    }

    private void StopCounterSound()
    {
        _counterLoopedSound?.Stop();
        _counterLoopedSound = null;
    }

    private static State ConvertState(BaseRunningState view) => view switch
    {
        FinishedState => State.Finished,
        LastChanceState => State.LastChance,
        _ => view.progressView.uncollectedRewardsIndexes.Count > 0 ? State.ReadyToClaim : State.InProgress
    };
}

/// <summary>Holds the poster of an event's edition while the event runs, and takes no room otherwise.</summary>
public sealed class RewardLinePreviewContainerWidget : KelvoBehavior
{
    private readonly ClickRegistratorProxy _clickRegistratorProxy = new();

    public IClickRegistrator clickRegistrator => _clickRegistratorProxy;
    public RewardLinePreviewWidget? eventPreviewWidget { get; private set; }

    public void Fill(Context context)
    {
        sceneObject.SetActive(context is { view: not null, eventPreviewWidgetPrefab: not null });
        if (context is { view: { } view, eventPreviewWidgetPrefab: { } prefab })
        {
            eventPreviewWidget = transform.ResizeGrid(prefab);
            eventPreviewWidget.Fill(view, context.totalBadgesCount);
            _clickRegistratorProxy.SetTarget(eventPreviewWidget.clickRegistrator);
        }
        else
        {
            eventPreviewWidget = null;
            _clickRegistratorProxy.ResetTarget();
        }
    }

    protected override Node Build() => Stack();

    public sealed record Context(BaseRunningState? view, RewardLinePreviewWidget? eventPreviewWidgetPrefab, BadgesCount totalBadgesCount);
}
