using Client.Ui.MatchShows;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Core.Common.Ui.Utilities;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;

namespace Client.Ui.SearchOpponent;

/// <summary>A search screen that can tell the player that the opponent is slow to come to the table.</summary>
public interface IWaitingForOpponentAnimationProcessHandler
{
    SimpleAnimationController waitingForOpponentAnimationController { get; }
    float showOpponentAwaitingDelaySeconds { get; }
}

/// <summary>Shown while a club match looks for an opponent.</summary>
public sealed partial class SearchOpponentMenu : BaseMenu, IMenu<SearchOpponentMenu.Context>, IWaitingForOpponentAnimationProcessHandler
{
    private Surface _room;
    private SceneObject[] _firstMatchHiddenContent;
    private SimpleCounterAnimationWidget _rewardCounter;
    private SearchAnimationWidget _searchAnimationWidget;
    private ParticipantCardWidget _playerParticipantCardWidget;
    private ParticipantCardWidget _opponentParticipantCardWidget;
    private Image _seriesLogo;
    private UiInputClickRegistrator _exitClickRegistrator;
    private SimpleAnimationController _waitingForOpponentAnimationController;

    public IClickRegistrator exitClickRegistrator => _exitClickRegistrator;
    public ParticipantCardWidget opponentParticipantCardWidget => _opponentParticipantCardWidget;
    public SearchAnimationWidget searchAnimationWidget => _searchAnimationWidget;
    public SimpleAnimationController waitingForOpponentAnimationController => _waitingForOpponentAnimationController;
    public float showOpponentAwaitingDelaySeconds => 3;

    public void Prepare(Context context)
    {
        var config = context.club.clubMatchConfig;
        foreach (var part in _firstMatchHiddenContent)
            part.SetActive(!context.isFirstMatch);
        _room.picture = MatchShowParts.CreateRoom(context.club);
        _seriesLogo.sprite = context.club.logo;
        _playerParticipantCardWidget.SetParameters(context.nickname, context.playerAvatar, context.playerRating, config.softCurrencyPrice.amount,
            context.playerAccountProgressLevelIndex, context.levelBackground, context.assistantView, context.boosterView);
        _exitClickRegistrator.sceneObject.SetActive(context.needBackButton);
        _rewardCounter.PrepareAnimation(0, config.softCurrencyReward);
        _waitingForOpponentAnimationController.SetNormalizedTimeWithStop(0);
        _searchAnimationWidget.Rewind();
    }

    public override void ShowExample()
    {
        Prepare(new Context
        {
            nickname = new("Marlowe", false), playerAvatar = MatchShowExamples.Avatar("fox"), playerRating = 128, club = MatchShowExamples.club,
            playerAccountProgressLevelIndex = 23, assistantView = MatchShowExamples.assistant, boosterView = MatchShowExamples.booster,
        });
        _opponentParticipantCardWidget.SetParameters(new("Ottoline", true), MatchShowExamples.Avatar("cat"), 140, 500, 20, boosterView: MatchShowExamples.booster);
        _searchAnimationWidget.ShowEnd();
        base.ShowExample();
    }

    public sealed record Context
    {
        public required ParticipantCardWidget.Nickname nickname { get; init; }
        public required ProfileAvatarView playerAvatar { get; init; }
        public required int playerRating { get; init; }
        public required Club club { get; init; }
        public bool needBackButton { get; init; }
        public required int playerAccountProgressLevelIndex { get; init; }
        public SceneObject? levelBackground { get; init; }
        public AssistantView? assistantView { get; init; }
        public BoosterView? boosterView { get; init; }
        public bool isFirstMatch { get; init; }
    }
}
