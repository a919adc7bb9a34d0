using System.Collections;
using Art.Theme;
using Common.Core.Ui.Tutorial.Character;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using static Common.Core.Ui.Tutorial.Character.TutorialCharacterWidget;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Tutorial;

/// <summary>One of the hosts says a few words, and one button leads on.</summary>
/// <param name="key">With "Title", "Text" and "Button" at its end it names the texts.</param>
public abstract class CharacterMenu(string key, AnimationType pose) : BaseMenu
{
    private const float PaperWidth = 820;
    private const float SpeechSeconds = .3f;

    private TutorialCharacterWidget _tutorialCharacterWidget;
    private UiInputClickRegistrator _continueClickRegistrator;
    private PingPongAnimationController _pingPongAnimationController;
    private TextLocalization _textLocalization;

    public IClickRegistrator continueClickRegistrator => _continueClickRegistrator;

    protected TextLocalization text => _textLocalization;

    public void Prepare()
    {
        _tutorialCharacterWidget.ShowCharacter(pose);
        _pingPongAnimationController.SetNormalizedTimeWithStop(0);
        _pingPongAnimationController.Play(true);
    }

    public IEnumerator ShowContent(bool needShow) => _pingPongAnimationController.PlayProcess(needShow);

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare();
    }

    /// <summary>The host leans on the paper with the words. The animation brings both in.</summary>
    internal static Node Speech(out TutorialCharacterWidget character, out PingPongAnimationController animation, string titleKey, Node words, Node button)
    {
        var speech = Column(
            New(out character).Size(Size, Size),
            Column(Text(titleKey, DialogTitle), words.Style(Centered), button.Width(420))
                .On(new Paper(), true).Padding(Space.Margin).Spacing(Space.Cards).Width(PaperWidth)).Fit();
        return Growing(speech).With<ClipPlayer>(player => player.Add("show", SpeechSeconds)
            .Track(value => speech.alpha = value, 0, 1, ease: Ease.Out)
            .Track(value => speech.rect.anchoredPosition = new(0, value), -40, 20, ease: Ease.Out)).As(out animation);
    }

    protected override Node Build() => Screen(
        Rays(.25f).At(Anchor.Center, 0, 160),
        Speech(out _tutorialCharacterWidget, out _pingPongAnimationController, $"{key}Title", Pattern($"{key}Text", Message, out _textLocalization),
            BigButton(Start, $"{key}Button").Style(Closes).As(out _continueClickRegistrator)));
}

[Original("Prefabs/Menus/SecondStageOnboardingIntroMenu")]
public sealed class SecondStageOnboardingIntroMenu() : CharacterMenu("OnboardingIntro", AnimationType.IdlePoseTwo), IMenu;

[Original("Prefabs/Menus/SecondMatchPrepareTutorialMenu")]
public sealed class SecondMatchPrepareTutorialMenu() : CharacterMenu("OnboardingSecondMatch", AnimationType.IdlePoseOne), IMenu;

[Original("Prefabs/Menus/CueGiftTutorialMenu")]
public sealed class CueGiftTutorialMenu() : CharacterMenu("OnboardingGift", AnimationType.Wink), IMenu<CueGiftTutorialMenu.Context>
{
    public void Prepare(Context context)
    {
        text.Format(context.nickname);
        Prepare();
    }

    public override void ShowExample()
    {
        text.Format("Lucky Break");
        base.ShowExample();
    }

    public sealed record Context(string nickname);
}
