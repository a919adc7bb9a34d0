/*
 * Shows a mastered club's card sliding aside while its avatar reward appears next to it. Prepare
 * must come first: it creates the card, fills the avatar and puts the animation at its start with
 * the claim button hidden. The caller then plays the animation and calls ShowClaimButton when the
 * reward may be taken, as the animation doesn't do that itself.
 */
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

/// <summary>The card of a mastered club makes room for the avatar that it brings.</summary>
[Original("Prefabs/Menus/ClubMaxProgressRewardsMenu")]
public sealed class ClubMaxProgressRewardsMenu : BaseMenu, IMenu<ClubMaxProgressRewardsMenu.Context>
{
    /// <summary>
    /// How far the card and the reward each end from the middle, on opposite sides. The reward is
    /// 600 wide around 330, so it begins 30 to the right of the middle.
    /// </summary>
    private const float Apart = 330;

    private RectTransform _clubWidgetAnchor;
    private SafeAnimationController _placingElementsAnimationController;
    private AvatarGoodCardWidget _avatarGoodCardWidget;
    private UiInputClickRegistrator _claimClickRegistrator;

    public IClickRegistrator claimClickRegistrator => _claimClickRegistrator;
    /// <summary>
    /// Set by Prepare; there is no card to read before that.
    /// </summary>
    public ClubWidget clubWidget { get; private set; }

    public void Prepare(Context context)
    {
        // Goes back to the start pose, with the card in the middle and the reward at alpha 0, so a
        // menu that is prepared again doesn't begin where the last run ended.
        _placingElementsAnimationController.SetNormalizedTimeWithStop(0);
        clubWidget = ClubWidget.Display(_clubWidgetAnchor, PrefabPaths.GetClubMaxRatingRewardWidgetFullPath, context.clubContext);
        _avatarGoodCardWidget.Fill(context.rewards.avatar.avatarProvider);
        // Hidden by its own switch, since the reward's fade alone would bring the button in along
        // with the avatar.
        _claimClickRegistrator.sceneObject.SetActive(false);
    }

    public IAsyncOperation PlayPlacingElementsAnimation() => _placingElementsAnimationController.Play();

    public void ShowClaimButton() => _claimClickRegistrator.sceneObject.SetActive(true);

    public override void ShowExample()
    {
        var club = ClubExamples.CreateContext(1);
        Prepare(new Context { clubContext = club, rewards = new() { avatar = club.club.maxProgressRewardsView.avatar.good } });
        // Only after Prepare, which would rewind the clip and hide the button again.
        _placingElementsAnimationController.SetNormalizedTimeWithStop(1);
        ShowClaimButton();
        base.ShowExample();
    }

    protected override Node Build()
    {
        var card = Box().At(Anchor.Center).As(out _clubWidgetAnchor).As(out _placingElementsAnimationController);
        var reward = Box(
            Rays(Palette.Of(Rarity.Epic).Lighter(20).Fade(.25f), 1700).At(Anchor.Center, 0, -10),
            Column(Text("ClubMasteredTitle", Display), Text("ClubMasteredText", Message).Style(Centered).Width(600)).Spacing(Space.Small).At(Anchor.Top),
            New(static () => new AvatarGoodCardWidget { scale = 1.25f }, out _avatarGoodCardWidget).At(Anchor.Center, 0, -10),
            BigButton(Receive, "ClubClaim").Style(Closes).Width(380).At(Anchor.Bottom).Pivot(.5f, 0).With<Popping>().As(out _claimClickRegistrator))
            .At(Anchor.Center, Apart).Size(600, MatchEntryCard.Height);
        var root = Screen(reward, card, Confetti(out var confetti)).Tinted(Palette.season.Darker(8));
        // The card moves from 0 to -330 in the first .5 of the clip. The reward starts to fade in
        // and grow at .35, when the card has already made some room, and the confetti follows at
        // .45.
        _placingElementsAnimationController.Clip(.9f)
            .Track(value => card.rect.anchoredPosition = new(value, 0), 0, -Apart, 0, .5f)
            .Track(value => reward.alpha = value, 0, 1, .35f, .6f)
            .Track(value => reward.Scale(value), .7f, 1, .35f, ease: Ease.OutBack)
            .At(.45f, confetti.Play);
        return root;
    }

    public sealed class Context
    {
        public required ClubWidget.Context clubContext;
        public required Rewards rewards;

        public sealed class Rewards
        {
            public required AvatarGoodView avatar;
        }
    }
}
