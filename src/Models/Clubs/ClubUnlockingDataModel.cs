namespace Client.DataModels;

public sealed class ClubUnlockingDataModel(Player.ClubUnlocking.IModel clubUnlockingModel)
{
    public bool IsRatingConditionUnlockedAndWatched(int clubIndex) => clubIndex <= clubUnlockingModel.ratingConditionWatchedMaxClubIndex;
}
