using Common.Core.Pool8Match.Ui;
using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Players;

/// <summary>The strip above the table: both players with their balls and their time, what they play for.</summary>
public sealed class Pool8MatchPlayersUi : KelvoBehavior
{
    private const float HeaderMiddleAboveBalls = 48;
    private const float BallsTop = 82;

    private MatchPlayerUi _player;
    private MatchPlayerUi _opponent;

    protected override Node Build()
    {
        var strip = Box(
            New(static () => new Pool8PlayerUi(false), out var player).At(Anchor.Top, -PlateMiddle, -PlatesTop),
            New(static () => new Pool8PlayerUi(true), out var opponent).At(Anchor.Top, PlateMiddle, -PlatesTop),
            New(out CoreMatchHeaderWidget header).Anchor(.5f, 1, .5f, 1),
            New(out Pool8ClosedTableGutterUi pocketedBalls).At(Anchor.Top, 0, -BallsTop),
            New(static () => new ReactionShowerWidget(false), out ReactionShowerWidget _).At(Anchor.Top, -BubblesEdge, -BubblesTop).Pivot(0, 1),
            New(static () => new ReactionShowerWidget(true), out ReactionShowerWidget _).At(Anchor.Top, BubblesEdge, -BubblesTop).Pivot(1, 1))
            .With<Pool8TimerUi>(timer => timer.SetUp(player.timerWidget, opponent.timerWidget));
        pocketedBalls.showing.Track(top => header.rect.anchoredPosition = new(0, -top), HeaderMiddle, HeaderMiddleAboveBalls);
        (_player, _opponent) = (player.matchPlayerUi, opponent.matchPlayerUi);
        return strip;
    }

    protected override void OnStarted()
    {
        var match = Billiard8Pool.instance;
        Set(_player, match.playerParticipantIndex);
        Set(_opponent, Billiard8Pool.GetAnotherPlayerIndex(match.playerParticipantIndex));

        void Set(MatchPlayerUi player, int index)
        {
            var participant = match.participants[index];
            player.Set(participant.miscModel.matchPlayer, participant.nicknameModel);
        }
    }
}
