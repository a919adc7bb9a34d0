/*
 * Runs the two scenes of a club being unlocked: first its card, shown locked, then the banner with
 * its cues. Prepare builds both and hides the banner; ShowRewards swaps them. The menu sets the
 * stage only, so the caller plays the animations through clubWidget and clubUnlockingWidget and
 * listens for the click that goes on. SetTapMode can be used in either scene.
 */
using Art.Theme;
using Client.Ui.Views.Equipment;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

/// <summary>The stage on which a club's conditions are met and its padlock opens; then the cues that the club brings.</summary>
[Original("Prefabs/Menus/ClubUnlockingMenu")]
public sealed class ClubUnlockingMenu : BaseMenu, IMenu<ClubUnlockingMenu.Context>
{
    private RectTransform _widgetAnchor;
    private SimpleAnimationController _showTapToContinueAnimationController;
    private ClubUnlockingWidget _clubUnlockingWidget;
    private UiInputClickRegistrator _tapToContinueClickRegistrator;

    public IClickRegistrator tapToContinueClickRegistrator => _tapToContinueClickRegistrator;
    public ClubWidget clubWidget { get; private set; }
    public ClubUnlockingWidget clubUnlockingWidget => _clubUnlockingWidget;

    public void Prepare(Context context)
    {
        _showTapToContinueAnimationController.SetNormalizedTimeWithStop(0);
        clubWidget = ClubWidget.Display(_widgetAnchor, PrefabPaths.GetClubUnlockWidgetFullPath, context.clubContext);
        // Comes after Display so that it overrides what the context says: the card has to start
        // locked for its padlock to be opened on stage.
        clubWidget.SetUnlocked(false);
        _clubUnlockingWidget.Prepare(new ClubUnlockingWidget.Context { club = context.clubContext.club, clubCues = context.clubCues });
        // Filled now but kept out of sight until ShowRewards, which then has nothing left to load.
        _clubUnlockingWidget.sceneObject.SetActive(false);
    }

    /// <summary>Tells the player that a click goes on.</summary>
    public void SetTapMode()
    {
        // Rewinds first, so that a second call fades the prompt in from 0 again. The click area
        // itself is not switched on or off here.
        _showTapToContinueAnimationController.SetNormalizedTimeWithStop(0);
        _showTapToContinueAnimationController.Play(1);
    }

    public void ShowRewards()
    {
        // Takes the prompt away, as it belonged to the card's scene; call SetTapMode again once
        // the banner may be left.
        _showTapToContinueAnimationController.SetNormalizedTimeWithStop(0);
        clubWidget.sceneObject.SetActive(false);
        _clubUnlockingWidget.sceneObject.SetActive(true);
    }

    public override void ShowExample()
    {
        var club = ClubExamples.CreateContext(3);
        // Set before Prepare, which hands the context to the card as it is created.
        club.animationMode = IClubWidget.AnimationMode.Skelmo;
        Prepare(new Context { clubContext = club, clubCues = [] });
        clubWidget.PlayUnlockAnimation(new AnimationEventHandler());
        SetTapMode();
        base.ShowExample();
    }

    protected override Node Build()
    {
        var prompt = Text("ClickToContinue", Strong).At(Anchor.Bottom, 0, Space.Margin).As(out _showTapToContinueAnimationController);
        _showTapToContinueAnimationController.Clip(.3f).Track(value => prompt.alpha = value, 0, 1);
        // The card's anchor and the banner share the same place, so the swap in ShowRewards
        // happens on the spot. The banner comes after the click area, which is why its sheets must
        // let clicks through.
        return Screen(
            Box().At(Anchor.Center, 0, ClubSelectionMatchMenu.CardsY).As(out _widgetAnchor),
            ClickArea().Name("Continue").Style(Closes).As(out _tapToContinueClickRegistrator),
            New(out _clubUnlockingWidget).At(Anchor.Center, 0, ClubSelectionMatchMenu.CardsY),
            prompt);
    }

    public sealed class Context
    {
        public required ClubWidget.Context clubContext;

        /// <summary>Those that the club's boxes can hold.</summary>
        public required Cue[] clubCues;
    }
}
