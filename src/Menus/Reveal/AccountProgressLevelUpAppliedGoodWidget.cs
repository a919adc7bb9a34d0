using System.Collections;
using Art.Theme;
using Client.AnimationsHelpers;
using Client.StaticContainers;
using Client.Ui.Goods.Cards;
using Client.Ui.Roads;
using Client.Ui.Views.AccountProgress;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Core.Pool8.UI;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AppliedGoods;

/// <summary>The bar fills, the level's ball turns to its next number, and the gems for it come up.</summary>
public sealed class AccountProgressLevelUpAppliedGoodWidget : KelvoBehavior
{
    private const float ProgressBarFillDuration = .7f;
    private const float BallSize = 400;

    private PingPongAnimationController _pingPongAnimationController;
    private Clip _levelUpLevelAnimation;
    private Clip _levelUpRewardAnimation;
    private AccountProgressLevelWidget _levelWidget;
    private AccountProgressExperienceWidget _experienceWidget;
    private HardCurrencyGoodCardWidget _hardCurrencyGoodCardWidget;
    private ParticleSystem _sparks;
    private ParticleSystem _confetti;
    private SceneObject? _levelBackground;
    private bool _rewardShown;

    public void Fill(Context context)
    {
        sceneObject.SetActive(true);
        _levelWidget.Prepare(context.oldView.levelIndex, _levelBackground = context.levelBackground);
        _experienceWidget.SetExperience(context.oldView);
        _pingPongAnimationController.SetAnimationClip(_levelUpRewardAnimation);
        _pingPongAnimationController.SetNormalizedTimeWithStop(0);
        _rewardShown = false;
    }

    public IEnumerator ShowLevelUpAnimation(LevelUpView view, ICancellationToken cancellationToken)
    {
        var (oldView, newView, reward) = view;
        // the gems of the level before leave while the bar fills again
        if (_rewardShown)
            _pingPongAnimationController.Play(-2f);
        SoundsConfigContainer.Play(sounds => sounds.consumedItemCounterSoundName);
        yield return FillProgressBar(oldView, oldView.maxExperience, cancellationToken);
        SoundsConfigContainer.Play(sounds => sounds.consumedCueEpicCardAppearSoundName);
        _levelUpRewardAnimation.Apply(0);
        yield return _pingPongAnimationController.PlayAnimationClip(_levelUpLevelAnimation, cancellationToken);

        _levelWidget.Prepare(newView.levelIndex, _levelBackground);
        _experienceWidget.SetExperience(newView);
        _hardCurrencyGoodCardWidget.Fill(reward.newAmount - reward.previousAmount);
        _sparks.Play();
        _confetti.Play();
        yield return _pingPongAnimationController.PlayAnimationClip(_levelUpRewardAnimation, cancellationToken);
        _rewardShown = !cancellationToken.IsCancellationRequested();
        if (!_rewardShown)
            _levelUpRewardAnimation.Apply(_levelUpRewardAnimation.length);
    }

    public IEnumerator ShowAddExperienceAnimation(AddExperienceView view, ICancellationToken cancellationToken)
    {
        yield return FillProgressBar(view.oldView, view.newView.experience, cancellationToken);
        _experienceWidget.SetExperience(view.newView);
    }

    protected override Node Build()
    {
        var ball = New(static () => new AccountProgressLevelWidget(BallSize), out _levelWidget).At(Anchor.Center).Size(BallSize, BallSize);
        var level = Box(RevealEffects.Light(2.2f, out var rays), RevealEffects.Sparks(1.3f, out _sparks), ball).At(Anchor.Center);
        var title = Text("RevealLevelUp", Triumph).At(Anchor.Center, 0, 390);
        var reward = New(static () => new HardCurrencyGoodCardWidget { scale = 1.15f }, out _hardCurrencyGoodCardWidget).At(Anchor.Center, 250, 60);
        var root = Box(
                level, title, reward,
                Row(Icon("experience", 84), New(static () => new AccountProgressExperienceWidget(46), out _experienceWidget).Width(760))
                    .Spacing(Space.Row).At(Anchor.Center, 0, -270),
                Confetti(out _confetti))
            .Fill().As(out _pingPongAnimationController);
        _levelUpRewardAnimation = _pingPongAnimationController.Clip(1, "Reward")
            .Track(value => ball.Scale(value), (0, 1), (.12f, 1.3f), (.4f, 1))
            .Track(value => ball.Turn(value), 0, 0)
            .Track(value => rays.color = RevealEffects.LightOf(Palette.azure).WithAlpha(value), (0, .15f), (.12f, .75f), (.6f, .5f))
            .Track(value => title.alpha = value, 0, 1, 0, .15f)
            .Track(value => title.Scale(value), .5f, 1, 0, .35f, Ease.OutBack)
            .Track(value => level.rect.anchoredPosition = new(value, 60), 0, -230, .4f, .75f)
            .Track(value => reward.alpha = value, 0, 1, .6f, .72f)
            .Track(value => reward.Scale(value), .4f, 1, .6f, 1, Ease.OutBack);
        _levelUpLevelAnimation = _pingPongAnimationController.Clip(.5f, "Level")
            .Track(value => ball.Scale(value), (0, 1), (.35f, .72f), (.5f, 1))
            .Track(value => ball.Turn(value), 0, -720, ease: Ease.In);
        return root;
    }

    private IEnumerator FillProgressBar(AccountProgressView view, long finalExperience, ICancellationToken cancellationToken)
    {
        yield return new Pace(cancellationToken, cancellationToken).Play(
            ProgressBarFillDuration, t => Show(view.experience + (double)t * (finalExperience - view.experience)), Ease.Linear);
        Show(finalExperience);

        void Show(double experience) => _experienceWidget.SetProgressFillExperience(experience, view.minExperience, view.maxExperience, view.maxLevelReached);
    }

    public sealed record Context(AccountProgressView oldView, SceneObject? levelBackground);

    public sealed record LevelUpView(AccountProgressView oldView, AccountProgressView newView, HardCurrencyAppliedGoodView hardCurrencyReward);

    public sealed record AddExperienceView(AccountProgressView oldView, AccountProgressView newView);
}
