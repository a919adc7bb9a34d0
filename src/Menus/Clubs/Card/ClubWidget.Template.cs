/*
 * Builds the node tree of a club card in the look that belongs to clubIndex. The card stacks a
 * heading, a tab bar, three pages and a foot, with the padlock, its effects and the season badge
 * laid over it and the rays and fireworks behind. The states share space: the foot holds both the
 * entrance and the conditions of entry, so code that switches between locked and open has to
 * toggle them against each other. The build assigns the fields that Prepare relies on, and adds
 * the clip of the celebration at the end.
 */
using Art.Clubs;
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views.Clubs;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

[Original(PrefabPaths.ClubSelection, ClubLook.Count)]
[Original(PrefabPaths.ClubUnlock, ClubLook.Count)]
[Original(PrefabPaths.ClubMaxRating, ClubLook.Count)]
partial class ClubWidget : IExample
{
    /// <summary>
    /// Shared by the entrance and the conditions, so the card keeps its layout when one replaces
    /// the other.
    /// </summary>
    private const float FootHeight = 100;
    /// <summary>
    /// Height of the panel that takes clicks, measured from the card's upper edge.
    /// </summary>
    private const float TabsBottom = 430;

    public void ShowExample()
    {
        Prepare(ClubExamples.CreateContext(clubIndex));
        // Comes after Prepare and spreads the tabs over the examples: club 1 opens on the rewards,
        // club 4 on the rules, the others on the info.
        _clubTabsWidget.SetTab(clubIndex switch { 1 => TabType.Rewards, 4 => TabType.Rules, _ => TabType.Info });
    }

    protected override Node Build()
    {
        var look = ClubLook.Of(clubIndex);
        Original(out _clubRuleWidgetPrefab);
        // Made before the card because each page is used twice: the tab bar needs it for its
        // toggle, and the box below for its place.
        Node info = InfoPage(look), rules = RulesPage(), rewards = New(out _maxProgressRewardsTabWidget);
        var card = MatchEntryCard.Create(look.picture, out _card,
            Row(Text($"ClubName{look.number}", CardTitle), Spacer(), Pattern("ClubNumber", Small, out _clubNumberTextLocalization)).Height(46),
            ClubTabsWidget.Create(out _clubTabsWidget, (TabType.Info, info), (TabType.Rules, rules), (TabType.Rewards, rewards)),
            Box(info.Fill(), rules.Fill(), rewards.Fill()).Flex(1, 1),
            Box(Entrance(look).Fill().As(out _activeGo), Conditions().Fill().As(out SceneObject conditions)).Height(FootHeight));
        // Added after the card's own content, so that these parts lie over it. The panel that
        // takes clicks comes last, and so covers the tabs and everything else in its height while
        // it is active.
        card.Add(
            MatchEntryCard.OnPicture(Clickable(Box(
                    Box().On(new Halo(Palette.shade.Fade(.7f))).At(Anchor.Center).Size(440, 290),
                    New(out _lockAnimator).At(Anchor.Center)).With<TouchArea>()))
                .As(out _lockedClickRegistrator).As(out SceneObject padlock),
            MatchEntryCard.OnPicture(Box(
                Padlock.Springing(out _lockSkelmoAnimation).At(Anchor.Center),
                Sparks(Palette.honey, out _unlockFlashVfx).At(Anchor.Center))),
            New(out _seasonBadgeWidget).At(Anchor.TopLeft, Space.Cards, -Space.Cards),
            Box().With<TouchArea>().Anchor(0, 1, 1, 1).Pivot(.5f, 1).Height(TabsBottom).As(out _clickIgnoringPanel));
        // The parts that belong to a locked club, gathered so that they can be switched together.
        _lockedGos = [conditions, padlock];

        // Inactive at first; the clip switches the rays on when it plays.
        var rays = Rays(look.cloth.Lighter(26).Fade(.3f), 1700).At(Anchor.Center).Active(false);
        var root = Box(Box(rays, Fireworks(out var fireworks)).Fill().As(out _animationController).With<ClubSoundAnimationEvents>(), card)
            .Size(MatchEntryCard.Width, MatchEntryCard.Height);
        // The rays fade in over the first half second, while the card swells to 1.05 at .14 s and
        // is back to its size at .45 s. The sound is called by method name, on the component that
        // sits on the controller's node.
        _animationController.Clip(1.4f)
            .Switch(isOn => rays.Active(isOn), .01f)
            .Track(value => rays.alpha = value, 0, 1, 0, .5f)
            .Track(value => root.Scale(value), (0, 1), (.14f, 1.05f), (.45f, 1))
            .At(.05f, nameof(ClubSoundAnimationEvents.PlayStartFireworkSound));
        // Staggers the fireworks by .2 s: the first starts at .1 s, the second at .3 s, the third
        // at .5 s. Seven fit into the clip's 1.4 s, as the seventh starts at 1.3 s.
        foreach (var (index, firework) in fireworks.Index())
            _animationController.clip.At(.1f + index * .2f, firework.Play);
        return root;
    }

    /// <summary>
    /// Makes a node clickable and ties a tip to it. The caller gets the registrator and the tip's
    /// setup separately and needs both to show the tip on a click.
    /// </summary>
    private static Node Tip(Node node, string key, out UiInputClickRegistrator click, out UntitledToolTipSetup setup)
        => Clickable(node.With<TouchArea>()).WithToolTip(Direction.Up, key, out setup).As(out click);

    /// <summary>
    /// The amounts start as empty texts and are kept in fields for filling. The mastered tag fills
    /// the same box as the progress bar and comes after it, so it covers the bar while active.
    /// </summary>
    private Node InfoPage(ClubLook look) => Column(
        Row(
            Column(Text("ClubEntry", Small), Text("", RowNumber).Height(50).As(out _priceText)).Align(Anchor.Left),
            Spacer(),
            Tip(Column(Text("ClubReward", Small), Text("", RowNumber with { size = 34 }).Height(50).As(out _rewardText)).Align(Anchor.Right),
                "ClubRewardTip", out _rewardToolTipClickRegistrator, out _rewardToolTip)).Height(82),
        Row(
            Amount("trophy", out _collectedPointsProgress, SmallNumber),
            Spacer(),
            Tip(Row(Text("", SmallNumber).With<Text>(text => text.color = Palette.fern.Lighter(3).ToColor()).As(out _winDiffPoints)).Height(44),
                "ClubWinTip", out _winToolTipClickRegistrator, out _winToolTip),
            Tip(Row(Text("", SmallNumber).With<Text>(text => text.color = Palette.cherry.Lighter(6).ToColor()).As(out _loseDiffPoints)).Height(44),
                "ClubLossTip", out _lossToolTipClickRegistrator, out _lossToolTip)).Spacing(Space.Row).Height(44),
        Clickable(Box(
                ProgressBar(look.color, 24, out _pointsProgress).Anchor(0, .5f, 1, .5f).Width(0),
                Tag(Palette.fern, Sign("check", 24), Text("ClubMastered", SmallNumber)).Fill().As(out _pointsCompletedGo))
            .With<TouchArea>()).Height(36).As(out _progressToolTipClickRegistrator)).Stretch();

    /// <summary>
    /// The lower column starts empty and serves as the parent for the lines of the rules.
    /// </summary>
    private Node RulesPage() => Column(
        Text("", Small).With<Text>(text => text.wraps = true).As(out _shortRulesDescriptionText),
        Column().Stretch().As(out _clubRuleWidgetsAnchor)).Spacing(Space.Small).Stretch();

    /// <summary>
    /// The motto and the play button fill the same area. The motto starts inactive, so the button
    /// is what shows first.
    /// </summary>
    private Node Entrance(ClubLook look) => Box(
        Row(Image(look.logo.ToSprite()).Size(84, 84), Text($"ClubMotto{look.number}", Body).Flex())
            .Style(Well).Padding(Space.Snug, 0).Spacing(Space.Snug).Fill().Active(false).As(out _mottoGo),
        BigButton(Start, "ClubPlay").Fill().As(out _playClickRegistrator));

    /// <summary>
    /// A width of 0 with Flex lets the two conditions share the row evenly, however long their
    /// numbers are. The whole block is one touch area, so a click on either condition leads to the
    /// same tip.
    /// </summary>
    private Node Conditions() => Clickable(Column(
            Text("ClubOpensWith", Small),
            Row(
                New(static () => new ClubConditionWidget("trophy", "ClubConditionPoints"), out _clubPointsCondition).Width(0).Flex(),
                New(static () => new ClubConditionWidget("cue", "ClubConditionLevel"), out _cuesCollectionLevelCondition).Width(0).Flex())
            .Spacing(Space.Snug)).Spacing(Space.Tiny).Stretch().With<TouchArea>())
        .WithToolTip(Direction.Up, "ClubLockedTipTitle", "ClubLockedTip", out _lockedToolTip).As(out _lockedToolTipClickRegistrator);
}
