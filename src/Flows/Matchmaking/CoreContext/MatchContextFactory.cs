/*
 * Assembles the context from which a live club match is set up. Get creates it with what belongs
 * to the club, then Complete adds the shared settings from configuration, has
 * ParticipantContextsFactory fill in both players, and finishes with the table. Complete is
 * generic so that other kinds of match can set their own fields first and still get their own type
 * back.
 */
using Client.Core.ClubMatchTutorials;
using Client.DataModels.ClubMatchTutorials;
using Client.Player;
using Common.Core.Pool8.Api;
using Common.DataTypes;
using ServerContext = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;

namespace Client.Scenarios.Matchmaking.CoreContext;

public static class MatchContextFactory
{
    /// <summary>
    /// Club index is used unchecked for the views, the aim hints and the club's match
    /// configuration, so it has to be valid in all three lists.
    /// </summary>
    public static ClubMatchContext Get(ServerContext serverContext, ScenariosContext scenarios, int clubIndex,
        BaseMatchContext.ForfeitContext forfeitContext, BaseMatchContext.RewardContext rewardContext)
    {
        var club = scenarios.configuration.clubViews.clubViews[clubIndex];
        return new ClubMatchContext
        {
            tableVisualizationPrefabPath = club.tableVisualizationPrefabPath,
            matchBackgroundSoundName = club.soundName,
            matchTutorials = (IMatchTutorials?)GetClubMatchTutorials(scenarios.player, clubIndex),
            rewardContext = rewardContext,
            forfeitContext = forfeitContext,
            isFirstMatch = serverContext.isFirstMatch,
        }.Complete(serverContext, scenarios, clubIndex);
    }

    /// <summary>Fills in what all kinds of live match have in common; the table's look and sound and the tutorials are the kind's own.</summary>
    /// <param name="clubIndex">Says how readily the player's balls are pointed out.</param>
    public static T Complete<T>(this T context, ServerContext serverContext, ScenariosContext scenarios, int clubIndex) where T : BaseMatchContext
    {
        // The given context is changed in place and also handed on, so the caller's object and the
        // one being filled are the same.
        var config = scenarios.coreConfiguration;
        var hints = config.ballAimHintsConfig;
        context.controlSettings = new()
        {
            maxDistanceToPocketForCallByClick = config.core.maxDistanceToPocketForCallByClick,
            maxDistanceToBallForAimByClick = config.core.maxDistanceToBallForAimByClick,
        };
        context.tableControlConfig = config.tableControlConfig;
        context.wheelControlAimAngleConfig = config.wheelControlAimAngleConfig;
        context.ballsDragConfig = config.core.ballDragConfig;
        context.ballAimHintsConfig = hints.clubBallAimHints[clubIndex];
        context.ballAimHintsConfigShowingTime = hints.showingTime;
        (context.aimGainTime, context.aimLoseTime) = (hints.aimGainTime, hints.aimLoseTime);
        (context.idlingTime, context.noAimingTime) = (hints.idlingTime, hints.noAimingTime);
        // The players' arrays are filled before WithTable receives the context; keep that order
        // when adding steps.
        new ParticipantContextsFactory(scenarios).Fill(context, serverContext);
        return context.WithTable(serverContext);
    }

    /// <summary>A club's own rule of calling pockets is explained before anything else.</summary>
    public static IClubMatchTutorials? GetClubMatchTutorials(IPlayer player, int clubIndex)
    {
        var (calling, callingController) = (player.clubMatchCallingPocketTutorialsModel, player.clubMatchCallingPocketTutorialsController);
        // The order of the arms is the priority. In a club that calls pockets for all balls, the
        // calling tutorial is chosen while it is available, even if the soft tutorials are
        // finished. Once it is not, the choice falls through to the soft tutorials, and to null
        // when those are finished too. A club of type Ball8 looks only at its own availability
        // flag, so the other calling tutorial cannot block it.
        return player.clubMatchModel.clubMatchConfigs[clubIndex].callingPocketType switch
        {
            CallingPocketType.All when calling.isCallingAllBallsAvailable => new ClubMatchCallingAllBallsTutorial(calling, callingController),
            CallingPocketType.Ball8 when calling.isCalling8BallAvailable => new ClubMatchCalling8BallTutorial(calling, callingController),
            _ when player.clubMatchSoftTutorialsModel.isFinished => null,
            _ => new ClubMatchSoftTutorials(player.clubMatchSoftTutorialsModel, player.clubMatchSoftTutorialsController),
        };
    }
}
