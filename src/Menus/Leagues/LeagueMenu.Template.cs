using Art.Theme;
using Common.DataTypes;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Leagues;

[Original("Prefabs/Menus/LeagueMenu")]
partial class LeagueMenu
{
    private const float SideWidth = 520;

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(LeagueExamples.board);
    }

    protected override Node Build()
    {
        var screen = Screen("LeagueTitle", out _closeClickRegistrator,
            Column(Icon("shield", 140).Style(Ready), Text("LeagueLoading", Strong)).Spacing(Space.Row).At(Anchor.Center).As(out _loadingRoot),
            Row(Side(), Board()).Stretch().Spacing(Space.Padding).Fill().As(out _dataRoot));
        return screen.Add(New(out _backButtonHelperHand).At(Anchor.Center).Active(false));
    }

    private Node Side() => Column(
            Spacer(),
            Stack(Box().On(new Halo(Palette.honey.Fade(.5f))).At(Anchor.Center).Size(440, 440), New(out _badge).Size(240, 240)),
            New(static () => new LeagueNameWidget(DialogTitle), out _leagueName),
            Row(Text("LeagueEndsIn", Body), New(static () => new TimerWidget(RowNumber, withRow: true), out _timerWidget)).Spacing(Space.Snug).As(out _timerContent),
            Text("", Body).Style(Centered).As(out _rulesText),
            Pattern("LeagueForcePromotion", Strong, out _forcePromotionText).Style(Centered).With<Text>(text => text.wraps = true),
            Spacer(),
            Button(OnDark, "LeagueWorldTop").Flex().As(out _worldTopClickRegistrator),
            Button(Other, "LeagueAllLeagues").Flex().As(out _leaguesInfoClickRegistrator))
        .Style(Lifted).Padding(Space.Margin).Spacing(Space.Cards).Width(SideWidth);

    private Node Board() => Box(
        Scroll(RectAxis.Vertical, Column(
                Text("LeagueWorldTop", Title),
                New(out _leagueTopMembersWidget),
                New(out _topLeagueMembersZoneWidget),
                New(out _leaguesZoneWidget),
                New(static () => new LeagueMembersZoneWidget(PromotionState.Up), out _upZoneWidget),
                New(out _defaultZoneWidget),
                New(static () => new LeagueMembersZoneWidget(PromotionState.Down), out _downZoneWidget),
                New(out _leaguesCompletedZoneWidget),
                Box().Height(LeagueMemberWidget.Height),
                Box().At(Anchor.Center).As(out _tempMembersRoot),
                Box().At(Anchor.Center).As(out _tempPlayerRoot)).Spacing(Space.Small), out _scrollRect).Fill().With<SoftEnds>(ends => ends.length = 60).As(out _softEnds),
        Clickable(New(out _topExtraRow)).At(Anchor.Top).As(out _topExtraRowClickRegistrator),
        Clickable(New(out _bottomExtraRow)).At(Anchor.Bottom).As(out _bottomExtraRowClickRegistrator),
        Tag(Palette.petrol, Pattern("LeagueName", SmallNumber, out _bottomLeagueName))
            .Height(40).At(Anchor.Bottom, 0, LeagueMemberWidget.Height - Space.Row).As(out _bottomLeagueTag),
        New(out _leagueTypeWidget).At(Anchor.Top)).Width(LeagueMemberWidget.Width + 2 * Space.Padding);
}
