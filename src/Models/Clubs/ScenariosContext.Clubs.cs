namespace Client.Scenarios;

partial class ScenariosContext
{
    public ClubForShow.IModel clubForShowModel => clubForShow;
    public ClubForShow.IController clubForShowController => clubForShow;
    public DataModels.ClubUnlockingDataModel clubUnlockingDataModel => field ??= new(player.clubUnlockingModel);
    public ViewModels.ClubMaxProgressRewards.ViewModel clubMaxProgressRewardsViewModel => field ??= new(player.clubMaxProgressRewardsModel, goodsViewModel);
    public ViewModels.Clubs.ViewModel clubsViewModel =>
        field ??= new(
            player, configuration.clubViews, localizationModel, clubMaxProgressRewardsViewModel, cuesCollectionProgressionStagesDataModel, clubUnlockingDataModel);
    public ViewModels.SearchOpponent.ViewModel searchOpponentViewModel => field ??= new(configuration.searchOpponentViewConfig, globalContext.random);
    public DataModels.PottedBallsReward.DataModel pottedBallsRewardDataModel => field ??= new(player.pottedBallsRewardModel, timerDataModel);

    private ClubForShow.Component clubForShow => field ??= new(player.clubsModel, player.clubsEvents);
}
