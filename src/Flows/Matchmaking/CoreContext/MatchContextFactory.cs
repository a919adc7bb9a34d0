using Client.Core.ClubMatchTutorials;
using Client.DataModels.ClubMatchTutorials;
using Client.Player;
using Common.DataTypes;

namespace Client.Scenarios.Matchmaking.CoreContext;

public static class MatchContextFactory
{
    /// <summary>A club's own rule of calling pockets is explained before anything else.</summary>
    public static IClubMatchTutorials? GetClubMatchTutorials(IPlayer player, int clubIndex)
    {
        var (calling, callingController) = (player.clubMatchCallingPocketTutorialsModel, player.clubMatchCallingPocketTutorialsController);
        return player.clubMatchModel.clubMatchConfigs[clubIndex].callingPocketType switch
        {
            CallingPocketType.All when calling.isCallingAllBallsAvailable => new ClubMatchCallingAllBallsTutorial(calling, callingController),
            CallingPocketType.Ball8 when calling.isCalling8BallAvailable => new ClubMatchCalling8BallTutorial(calling, callingController),
            _ when player.clubMatchSoftTutorialsModel.isFinished => null,
            _ => new ClubMatchSoftTutorials(player.clubMatchSoftTutorialsModel, player.clubMatchSoftTutorialsController),
        };
    }
}
