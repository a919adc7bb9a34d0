using Client.Analytics;
using Client.Core.Analytics;
using Client.Services.Analytics;
using Common.DataTypes;
using QuarnMobile.Analytics;
using QuarnMobile.Analytics.Events.Client;

namespace Player.Tests.Analytics;

public sealed class MatchAnalyticsTests : ISender
{
    private readonly ClientBaseParameters _client = new() { publicPlayerId = "player" };
    private IEvent _sent = null!;

    [Theory]
    [InlineData(MatchFinishReason.None, FallReason.None, 0, "miss")]
    [InlineData(MatchFinishReason.Default, FallReason.None, 1, "success")]
    [InlineData(MatchFinishReason.None, FallReason.CueBallPocketed, 1, "cue_ball_pocketed")]
    [InlineData(MatchFinishReason.EightAndCueBallPocketedLastHit, FallReason.CueBallPocketed, 1, "8ball_pocketed_with_cue_ball")]
    [InlineData(MatchFinishReason.EightBallPocketedWrongPocketLastHit, FallReason.WrongPocket, 1, "8ball_pocketed")]
    public void TheEndOfTheMatchCountsBeforeTheFoul(MatchFinishReason finish, FallReason foul, int potted, string result)
    {
        var attempt = new MatchAttemptAnalyticsEvent { matchFinishReason = finish, fallReason = foul, pottedBallsCount = potted, controlPhaseFps = new() };

        new ClubMatchAnalytics(this, _client).SendClubMatchEvents("match", 0, attempt);

        Assert.Equal(result, _sent.parametersPairs["shot_result_type"]);
    }

    [Theory]
    [InlineData(true, "club_match_attempt")]
    [InlineData(false, "bot_club_match_attempt")]
    public void AnAttemptListsWhatLedToItAndTheBotsNamesNoPlayer(bool isLocal, string name)
    {
        new WinStreakMatchAnalytics(this, _client).SendWinStreakMatchEvents("match", "table", new MatchAttemptAnalyticsEvent
        {
            localPlayer = isLocal,
            actionList = [new SelectCueMatchAction { cueKey = "oak" }, new ChoosePocketMatchAction { pocketId = 3 }, new ShotMatchAction()],
            trickShots = [TrickShot.KissShot, TrickShot.BankShot],
            controlPhaseFps = new()
        });

        Assert.Equal((name, isLocal), (_sent.name, _sent.parametersPairs.ContainsKey("public_player_id")));
        string[] keys = ["action_list", "shot_name", "match_tag", "match_club_index"];
        Assert.Equal(["select_cue:oak,choose_pocket:3,shot", "kiss_shot,bank_shot", "win_streak_match", -1], keys.Select(key => _sent.parametersPairs[key]));
    }

    [Fact]
    public void ATutorialReportsOnlyItsOwnRecords()
    {
        var tutorial = new IntroTutorialAnalytics(this, _client);

        tutorial.SendTutorialEvents(new TutorialStepActionAnalytics { type = TutorialStepActionAnalytics.Type.TapOnBallAim });

        Assert.Equal("tap_on_ball_aim", _sent.parametersPairs["step_detail"]);
        Assert.Throws<ArgumentOutOfRangeException>("analyticEvent", () => tutorial.SendTutorialEvents(new MatchCuesDeckOpenAnalyticsEvent()));
    }

    void ISender.SendEvent(IEvent @event) => _sent = @event;

    void ISender.SetFlushMaxInterval(TimeSpan interval) => throw new NotSupportedException();
}
