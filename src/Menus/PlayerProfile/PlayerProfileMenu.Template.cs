using Art.Theme;
using Client.Ui.Base;
using Client.Ui.Goods;
using Client.Ui.ToolTips;
using Client.Ui.Widgets;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.PlayerProfile;

[Original("Prefabs/Menus/PlayerProfileMenu")]
partial class PlayerProfileMenu
{
    private const float AvatarSize = 300;
    private const float MarkSize = 64;
    private const float InfoSize = 44;

    public override void ShowExample()
    {
        Prepare(new Context
        {
            avatar = new() { avatarProvider = GoodExamples.Avatar("fox") },
            nickname = "Marlowe",
            publicPlayerId = "8f3c1a7be2d94c60a5b7d0e9c4f21863",
            roadMapSummaryView = new() { points = 1286, nextMilestoneRequiredPoints = 1400 },
            playerStats = new(softCurrencyEarned: 1_204_500, totalMatches: 214, wonMatches: 131, highestWinStreak: 9, ballsPotted: 1322, clearTables: 6),
            availableAccounts = AccountSecurityWidget.ExternalAccounts.Facebook | AccountSecurityWidget.ExternalAccounts.SignInWithApple,
            badgesCounterView = new() { avatarBadgesCount = new() { primaryNotificationsCount = 2 } },
            accountProgressView = new() { levelIndex = 11, experience = 4000, minExperience = 3850, maxExperience = 4500 },
            cuesCollectionProgress = new(7, new CuesCollectionProgressWidget.Context.PartialProgress(14, 40)),
        });
        base.ShowExample();
    }

    protected override Node Build() => Dialog(1560,
        Row(
            Identity().Width(560),
            Column(
                    Row(
                            Text("ProfileTitle", DialogTitle).Flex(),
                            Button(Quiet, "SettingsTitle", Icon("gear", 44)).Add(New(out _sandwichCounterBadgeWidget)).As(out _sandwichMenuClickRegistrator))
                        .Padding(0, 0, Space.Cards, 0),
                    Progress(),
                    New(out _playerStatsWidget))
                .Stretch().Spacing(Space.Cards).Width(0).Flex()).Stretch().Spacing(Space.Margin).Flex(),
        New(out _accountSecurityWidget).Flex());

    private Node Identity() => Poster(Palette.challenge, Column(
            Clickable(Box(
                    New(out _avatarWidget).Fill(),
                    Row(Sign("swap", 36)).On(Art.Theme.Badge.possible).At(Anchor.BottomRight, -Space.Small, Space.Small).Size(MarkSize, MarkSize),
                    New(out _avatarCounterBadgeWidget).At(Anchor.TopRight, -Space.Cards, -Space.Cards)).With<TouchArea>())
                .Size(AvatarSize, AvatarSize).As(out _avatarClickRegistrator),
            Row(New(static () => new PlayerNameWidget(Title, Anchor.Center), out _playerNameWidget).Width(0).Flex()).Flex(),
            SmallButton(OnDark, "ProfileChangeName", Sign("edit", 28)).As(out _changeNameClickRegistrator),
            Row(
                    Text("", Small with { size = 17 }).Alpha(.6f).With<Text>(text => text.showsTags = true).As(out _playerIdText),
                    RoundButton(OnDark, "copy", 48).As(out _playerIdCopyClickRegistrator)
                        .WithToolTip(Direction.Up, "ProfileIdCopied", out _playerIdCopyToolTipSetup))
                .Spacing(Space.Small))
        .Spacing(Space.Cards).Align(Anchor.Center).Flex(1, 1));

    private Node Progress() => Panel(
            Line("ProfileLevel", out _accountProgressToolTipClickRegistrator, out _accountProgressToolTipSetup,
                New(static () => new AccountProgressLevelWidget(MarkSize), out _accountProgressLevelWidget).Size(MarkSize, MarkSize),
                New(static () => new AccountProgressExperienceWidget(), out _accountProgressExperienceWidget)),
            Line("ProfileClubPoints", out _ratingToolTipClickRegistrator, out _ratingToolTipSetup,
                Icon("trophy", MarkSize), New(static () => new ProgressRoadMapSummaryWidget(isLarge: true), out _progressRoadMapSummaryWidget)),
            Line("ProfileCues", out _cuesCollectionProgressClickRegistrator, out _cuesCollectionProgressToolTipSetup,
                Icon("cue", MarkSize), New(out _cuesCollectionProgressWidget)))
        .Stretch().Padding(Space.Cards, Space.Row);

    private static Node Line(string titleKey, out UiInputClickRegistrator click, out TitledToolTipSetup toolTip, Node mark, Node bar) =>
        Clickable(Row(mark, Text(titleKey, Strong).Width(240), bar.Width(0).Flex(),
            Row(Sign("info", 26)).On(new Glass(InfoSize / 2)).Size(InfoSize, InfoSize)).With<TouchArea>())
            .Spacing(Space.Row).Height(MarkSize).As(out click).WithToolTip(Direction.Down, titleKey, $"{titleKey}ToolTip", out toolTip);
}
