namespace Client.Scenarios;

partial class ScenariosContext
{
    private readonly ClubForShow.Component _clubForShow;

    public ClubForShow.IModel clubForShowModel => _clubForShow;
    public ClubForShow.IController clubForShowController => _clubForShow;
    public DataModels.ClubUnlockingDataModel clubUnlockingDataModel { get; }
    public ViewModels.ClubMaxProgressRewards.ViewModel clubMaxProgressRewardsViewModel { get; }
    public ViewModels.Clubs.ViewModel clubsViewModel { get; }
    public ViewModels.SearchOpponent.ViewModel searchOpponentViewModel { get; }
    public DataModels.PottedBallsReward.DataModel pottedBallsRewardDataModel { get; }
}
