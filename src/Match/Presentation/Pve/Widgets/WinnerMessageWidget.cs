using System.Collections;
using Art.Theme;
using Client.AnimationsHelpers;
using Common.CancellationToken;
using Common.Core.Hud;
using Common.Ui.Buttons;
using Common.Ui.StencilHole;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

/// <summary>The episode's character congratulates, and two cards count what the level has brought.</summary>
public sealed class WinnerMessageWidget : KelvoBehavior
{
    private const float CharacterSize = 460;
    private const float TitleHeight = 136;

    private UiInputClickRegistrator _skipClickRegistrator;
    private UiInputClickRegistrator _continueClickRegistrator;
    private Image _characterIcon;
    private RewardCounterWidget _likesCounter;
    private RewardCounterWidget _hardCurrencyCounter;
    private CurtainOverlayWidget _curtainOverlayWidget;
    private PreparableSelfPositionActualizeWidget _holePrefab;
    private SimpleAnimationController _mainAnimationController;

    public IUiInputClickRegistrator skipClickRegistrator => _skipClickRegistrator;
    public IUiInputClickRegistrator continueClickRegistrator => _continueClickRegistrator;
    public RewardCounterWidget likesCounter => _likesCounter;
    public RewardCounterWidget hardCurrencyCounter => _hardCurrencyCounter;
    public Clip firstStepAnimation { get; private set; }

    /// <summary>Shows the counters that were prepared.</summary>
    public Clip secondStepAnimation { get; private set; }
    public Clip thirdStepAnimation { get; private set; }

    /// <summary>The table stays dark: it is left next.</summary>
    public Clip hideAnimation { get; private set; }

    public void Prepare(Sprite characterIcon)
    {
        _characterIcon.sprite = characterIcon;
        _likesCounter.sceneObject.SetActive(false);
        _hardCurrencyCounter.sceneObject.SetActive(false);
        SetShadowBackgroundWithoutHoles();
        foreach (var clip in new[] { firstStepAnimation, secondStepAnimation, thirdStepAnimation, hideAnimation })
            clip.Apply(0);
    }

    public IEnumerator PlayAnimation(Clip clip, ICancellationToken cancellationToken) => _mainAnimationController.PlayAnimationClip(clip, cancellationToken);

    public void SetShadowBackgroundWithHole(RectTransform target) => _curtainOverlayWidget.AddFollowingStencilHole(_holePrefab, target);

    public void SetShadowBackgroundWithoutHoles() => _curtainOverlayWidget.Clear();

    protected override Node Build()
    {
        Original(Hole, out _holePrefab);
        var message = Box(
            Box().Fill().With<TouchArea>().As(out _skipClickRegistrator),
            Stack(Rays(.4f, 1500), Icon("star", CharacterSize).As(out _characterIcon))
                .At(Anchor.Center, 0, (TitleHeight + CharacterSize) / 2 - Space.Small).Size(CharacterSize, CharacterSize).As(out var character),
            Row(Text("LevelComplete", Triumph with { size = 84 })).On(new Ribbon(Palette.fern, Corner.Card)).Padding(Space.Wide, 0)
                .At(Anchor.Center).Height(TitleHeight).Fit(true, false).As(out var title),
            Row(New(() => new RewardCounterWidget("heart"), out _likesCounter), New(() => new RewardCounterWidget("gem"), out _hardCurrencyCounter))
                .Spacing(Space.Cards).Fit().At(Anchor.Center, 0, -164).As(out var cards),
            BigButton(Start, "ResultContinue").Style(Closes).At(Anchor.Center, 0, -324).Width(380).As(out _continueClickRegistrator).As(out var button),
            Confetti(out var confetti)).Fill();
        var root = Box(New(out _curtainOverlayWidget).Fill().As(out var curtain), message).As(out _mainAnimationController);

        firstStepAnimation = _mainAnimationController.Clip(.9f, "First")
            .Track(alpha => curtain.alpha = alpha, 0, 1, 0, .3f, Ease.Linear)
            .Track(scale => character.Scale(scale), 0, 1, .1f, .55f, Ease.OutBack)
            .Track(alpha => title.alpha = alpha, 0, 1, .35f, .65f, Ease.Out)
            .At(.2f, confetti.Play);
        secondStepAnimation = _mainAnimationController.Clip(.9f, "Second")
            .Track(alpha => cards.alpha = alpha, 0, 1, 0, .25f, Ease.Out)
            .Track(progress => { _likesCounter.ShowProgress(progress); _hardCurrencyCounter.ShowProgress(progress); }, 0, 1, .2f, .8f, Ease.Linear);
        thirdStepAnimation = _mainAnimationController.Clip(.25f, "Third")
            .Switch(button.sceneObject.SetActive, .01f)
            .Track(alpha => button.alpha = alpha, 0, 1, ease: Ease.Out);
        hideAnimation = _mainAnimationController.Clip(.22f, "Hide").Track(alpha => message.alpha = alpha, 1, 0, ease: Ease.In);
        return root;
    }
}

public sealed class RewardCounterWidget(string icon) : CountingWidget
{
    private long _start;

    /// <param name="start">What it counts up to first.</param>
    public void Prepare(long start)
    {
        _start = start;
        sceneObject.SetActive(true);
        ShowProgress(0);
    }

    internal void ShowProgress(float progress) => SetAmount((long)(_start * progress));

    protected override Node Build() =>
        Row(Icon(icon, 84), BuildNumber(Number with { size = 60 }, 120)).Style(Paper, HudParts.Untouchable).Spacing(Space.Small).Size(280, 128);
}
