/*
 * Joins the club, match and tutorial features to the player. Each feature is one component, held
 * in a private field and handed out through narrow interfaces: a model to read, and, where the
 * feature has them, a controller for requests and events to subscribe to. The properties of one
 * feature return the same object, so a change that raises an event can be read from the model at
 * once. A new feature needs a property in IPlayer, and a field and a property in Player.
 */
namespace Client.Player;

public partial interface IPlayer
{
    /// <summary>
    /// Has no controller, because points and unlocks are changed by server calls alone.
    /// </summary>
    Clubs.IModel clubsModel { get; }
    Clubs.IEvents clubsEvents { get; }
    ClubUnlocking.IModel clubUnlockingModel { get; }
    ClubUnlocking.IController clubUnlockingController { get; }
    ClubUnlocking.IEvents clubUnlockingEvents { get; }
    ClubMaxProgressRewards.IModel clubMaxProgressRewardsModel { get; }
    ClubMaxProgressRewards.IController clubMaxProgressRewardsController { get; }
    ClubMaxProgressRewards.IEvents clubMaxProgressRewardsEvents { get; }
    ClubMatch.IModel clubMatchModel { get; }
    ClubMatch.IController clubMatchController { get; }
    ClubMatch.IEvents clubMatchEvents { get; }
    /// <summary>
    /// Matchmaking has no events: a caller learns how a new match goes from the controller's
    /// operations.
    /// </summary>
    Matchmaking.IModel matchmakingModel { get; }
    Matchmaking.IController matchmakingController { get; }
    Pvp.MatchFinder.IModel matchFinderModel { get; }
    Pvp.MatchFinder.IController matchFinderController { get; }
    /// <summary>
    /// Neither this tutorial feature nor the next one has events, so a screen must read the model
    /// again to see a change.
    /// </summary>
    ClubMatchSoftTutorials.IModel clubMatchSoftTutorialsModel { get; }
    ClubMatchSoftTutorials.IController clubMatchSoftTutorialsController { get; }
    ClubMatchCallingPocketTutorials.IModel clubMatchCallingPocketTutorialsModel { get; }
    ClubMatchCallingPocketTutorials.IController clubMatchCallingPocketTutorialsController { get; }
    /// <summary>
    /// Without events too, so a screen has to check isActive when it needs the answer.
    /// </summary>
    AdsWinnerSoftBonus.IModel adsWinnerSoftBonusModel { get; }
    AdsWinnerSoftBonus.IController adsWinnerSoftBonusController { get; }
    PottedBallsReward.IModel pottedBallsRewardModel { get; }
    PottedBallsReward.IController pottedBallsRewardController { get; }
    PottedBallsReward.IEvents pottedBallsRewardEvents { get; }
}

partial class Player
{
    /// <summary>
    /// The fields keep the concrete types, since one object has to serve as model, controller and
    /// events. They are readonly, so a component can't be swapped after construction, and callers
    /// may hold on to the interfaces and their subscriptions.
    /// </summary>
    private readonly Clubs.PlayerComponent _clubs;
    private readonly ClubUnlocking.PlayerComponent _clubUnlocking;
    private readonly ClubMaxProgressRewards.PlayerComponent _clubMaxProgressRewards;
    private readonly ClubMatch.PlayerComponent _clubMatch;
    private readonly Matchmaking.PlayerComponent _matchmaking;
    private readonly Pvp.MatchFinder.PlayerComponent _matchFinder;
    private readonly ClubMatchSoftTutorials.PlayerComponent _clubMatchSoftTutorials;
    private readonly ClubMatchCallingPocketTutorials.PlayerComponent _clubMatchCallingPocketTutorials;
    private readonly AdsWinnerSoftBonus.PlayerComponent _adsWinnerSoftBonus;
    private readonly PottedBallsReward.PlayerComponent _pottedBallsReward;

    /// <summary>
    /// These properties convert a reference and copy nothing: two reads give the same object, and
    /// what it tells changes as server calls come in.
    /// </summary>
    public Clubs.IModel clubsModel => _clubs;
    public Clubs.IEvents clubsEvents => _clubs;
    public ClubUnlocking.IModel clubUnlockingModel => _clubUnlocking;
    public ClubUnlocking.IController clubUnlockingController => _clubUnlocking;
    public ClubUnlocking.IEvents clubUnlockingEvents => _clubUnlocking;
    public ClubMaxProgressRewards.IModel clubMaxProgressRewardsModel => _clubMaxProgressRewards;
    public ClubMaxProgressRewards.IController clubMaxProgressRewardsController => _clubMaxProgressRewards;
    public ClubMaxProgressRewards.IEvents clubMaxProgressRewardsEvents => _clubMaxProgressRewards;
    public ClubMatch.IModel clubMatchModel => _clubMatch;
    public ClubMatch.IController clubMatchController => _clubMatch;
    public ClubMatch.IEvents clubMatchEvents => _clubMatch;
    public Matchmaking.IModel matchmakingModel => _matchmaking;
    public Matchmaking.IController matchmakingController => _matchmaking;
    public Pvp.MatchFinder.IModel matchFinderModel => _matchFinder;
    public Pvp.MatchFinder.IController matchFinderController => _matchFinder;
    public ClubMatchSoftTutorials.IModel clubMatchSoftTutorialsModel => _clubMatchSoftTutorials;
    public ClubMatchSoftTutorials.IController clubMatchSoftTutorialsController => _clubMatchSoftTutorials;
    public ClubMatchCallingPocketTutorials.IModel clubMatchCallingPocketTutorialsModel => _clubMatchCallingPocketTutorials;
    public ClubMatchCallingPocketTutorials.IController clubMatchCallingPocketTutorialsController => _clubMatchCallingPocketTutorials;
    public AdsWinnerSoftBonus.IModel adsWinnerSoftBonusModel => _adsWinnerSoftBonus;
    public AdsWinnerSoftBonus.IController adsWinnerSoftBonusController => _adsWinnerSoftBonus;
    public PottedBallsReward.IModel pottedBallsRewardModel => _pottedBallsReward;
    public PottedBallsReward.IController pottedBallsRewardController => _pottedBallsReward;
    public PottedBallsReward.IEvents pottedBallsRewardEvents => _pottedBallsReward;
}
