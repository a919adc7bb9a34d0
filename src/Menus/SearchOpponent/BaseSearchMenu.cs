using Client.Ui.MatchShows;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SearchOpponent;

/// <summary>A search screen that can tell the player that the opponent is slow to come to the table.</summary>
public interface IWaitingForOpponentAnimationProcessHandler
{
    SimpleAnimationController waitingForOpponentAnimationController { get; }
    float showOpponentAwaitingDelaySeconds { get; }
}

/// <summary>The player's card, and across from it passing faces until the opponent's takes their place.</summary>
public abstract class BaseSearchMenu : BaseMenu, IWaitingForOpponentAnimationProcessHandler
{
    private const float CardsY = 30;

    private Surface _room;
    private Image _seriesLogo;
    private SearchAnimationWidget _searchAnimationWidget;
    private ParticipantCardWidget _playerParticipantCardWidget;
    private ParticipantCardWidget _opponentParticipantCardWidget;
    private UiInputClickRegistrator _exitClickRegistrator;
    private SimpleAnimationController _waitingForOpponentAnimationController;

    public IClickRegistrator exitClickRegistrator => _exitClickRegistrator;
    public ParticipantCardWidget opponentParticipantCardWidget => _opponentParticipantCardWidget;
    public SearchAnimationWidget searchAnimationWidget => _searchAnimationWidget;
    public SimpleAnimationController waitingForOpponentAnimationController => _waitingForOpponentAnimationController;
    public float showOpponentAwaitingDelaySeconds => 3;

    protected ParticipantCardWidget playerParticipantCardWidget => _playerParticipantCardWidget;
    protected SceneObject logo => _seriesLogo.sceneObject;

    protected void Rewind(Art.Theme.Room room, Sprite seriesLogo, bool canLeave)
    {
        (_room.picture, _seriesLogo.sprite) = (room, seriesLogo);
        _exitClickRegistrator.sceneObject.SetActive(canLeave);
        _waitingForOpponentAnimationController.SetNormalizedTimeWithStop(0);
        _searchAnimationWidget.Rewind();
    }

    /// <param name="stakes">The pot and the chips that fly into it, for a match that has them.</param>
    protected Node BuildSearch(Node? stakes)
    {
        var (hasStakes, drop) = stakes != null ? (true, 0) : (false, 110);
        var content = Box(
            Box().At(Anchor.Center, 0, 290 - drop).Size(240 + drop / 2, 240 + drop / 2).As(out _seriesLogo),
            New(() => new ParticipantCardWidget(true, hasStakes), out _playerParticipantCardWidget).At(Anchor.Center, 0, CardsY).As(out var player),
            New(out PassingFacesWidget _).At(Anchor.Center, 0, CardsY).As(out var faces),
            New(() => new ParticipantCardWidget(false, hasStakes), out _opponentParticipantCardWidget).At(Anchor.Center, CardOffset, CardsY).As(out var opponent),
            Text("SearchVersus", Display with { size = 110 }).At(Anchor.Center, 0, 90 - 1.6f * drop).As(out var versus),
            Row(Button(OnDark, "SearchLeave").Style(LeadsBack).As(out _exitClickRegistrator)).At(Anchor.Bottom, 0, 72).As(out var exit),
            Text("SearchWaiting", Heading).At(Anchor.Bottom, 0, 88).As(out _waitingForOpponentAnimationController).As(out var waiting),
            stakes).Fill().As(out _searchAnimationWidget);
        _waitingForOpponentAnimationController.Clip(2).Track(value => waiting.alpha = value, (0, 0), (.5f, 1), (1.5f, 1), (2, 0));

        var (start, finish) = _searchAnimationWidget.SetUp(hasStakes);
        start.SlideIn(player, -1).SlideIn(faces, 1, .08f).Appear(versus, .45f).Hide(opponent).Switch(isOn => faces.Active(isOn), 0).Switch(isOn => exit.Active(isOn), 0);
        finish.Vanish(faces).Appear(opponent, .05f).Switch(isOn => faces.Active(isOn), 0, .2f).Switch(isOn => exit.Active(isOn), 0, 0);
        return Screen(content).As(out _room);
    }
}
