using Common.GameplayProtocols.Player.InfoMessages;

namespace LocalServer.Features;

/// <summary>Tells players by letter how a match ended that they didn't see to its end.</summary>
public sealed class MatchLetters(MatchLetters.Config config) : Feature
{
    /// <summary>The live match whose end the player has seen at the table, in this session.</summary>
    public long? seenMatchId { private get; set; }

    /// <param name="matchId">Of a live match.</param>
    public void TellOfLoss(long? matchId = null)
    {
        if (matchId == null || matchId != seenMatchId)
            Send(config.lostKey);
    }

    public void TellOfCancellation() => Send(config.calledOffKey);

    private void Send(string key) => Get<InfoMessages>().Send(new ServerContext.Message.LocalizationKey { key = key }, config.lifetime);

    [ContentFile("Server/MatchLetters")]
    public sealed record Config(string lostKey, string calledOffKey, TimeSpan lifetime);
}
