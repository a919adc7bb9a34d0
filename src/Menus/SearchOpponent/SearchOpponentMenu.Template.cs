using Art.Theme;
using Client.Ui.MatchShows;
using Orvex;
using Ui.Templates;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SearchOpponent;

[Original("Prefabs/Menus/SearchOpponentMenu")]
partial class SearchOpponentMenu
{
    private const float CardsY = 30;

    protected override Node Build()
    {
        var content = Box(
            Box().At(Anchor.Center, 0, 290).Size(240, 240).As(out _seriesLogo),
            New(static () => new ParticipantCardWidget(true), out _playerParticipantCardWidget).At(Anchor.Center, 0, CardsY).As(out var player),
            New(out PassingFacesWidget _).At(Anchor.Center, 0, CardsY).As(out var faces),
            New(static () => new ParticipantCardWidget(false), out _opponentParticipantCardWidget).At(Anchor.Center, CardOffset, CardsY).As(out var opponent),
            Text("SearchVersus", Display with { size = 110 }).At(Anchor.Center, 0, 90).As(out var versus),
            Pot(out _rewardCounter).At(Anchor.Center, 0, -150).As(out var pot),
            Row(Button(OnDark, "SearchLeave").Style(LeadsBack).As(out _exitClickRegistrator)).At(Anchor.Bottom, 0, 72).As(out var exit),
            Text("SearchWaiting", Heading).At(Anchor.Bottom, 0, 88).As(out _waitingForOpponentAnimationController).As(out var waiting),
            New(out ChipsStream playerStake),
            New(out ChipsStream opponentStake)).Fill().As(out _searchAnimationWidget);
        _firstMatchHiddenContent = [_seriesLogo.sceneObject, _playerParticipantCardWidget.ratingRoot, _opponentParticipantCardWidget.ratingRoot];
        _waitingForOpponentAnimationController.Clip(2).Track(value => waiting.alpha = value, (0, 0), (.5f, 1), (1.5f, 1), (2, 0));

        var (start, finish) = _searchAnimationWidget.SetUp();
        start.SlideIn(player, -1).SlideIn(faces, 1, .08f).Appear(versus, .45f).Hide(opponent).Switch(isOn => faces.Active(isOn), 0).Switch(isOn => exit.Active(isOn), 0);
        finish.Vanish(faces).Appear(opponent, .05f).Switch(isOn => faces.Active(isOn), 0, .2f).Switch(isOn => exit.Active(isOn), 0, 0);
        _searchAnimationWidget.AddStakes(pot, _rewardCounter,
            (_playerParticipantCardWidget.betCounter, playerStake), (_opponentParticipantCardWidget.betCounter, opponentStake));
        return Screen(content).As(out _room);
    }
}
