/*
 * Gives the client what it needs to play a club match: the id, the player's deck, the bot, who
 * begins and the seed for the table.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.ClubMatch;

public sealed class MatchStartServerContext
{
    public required string matchId;
    public required PlayerDeck playerDeck;
    public required BotOpponentParticipant opponentParticipant;
    public int playerParticipantIndex;
    public int firstTurnParticipantIndex;
    /// <summary>
    /// Both the seed and the sequence of draws fix the layout that comes out.
    /// </summary>
    public int prepareTableRandomSeed;

    public sealed class PlayerDeck
    {
        public PlayerAssistant? playerAssistant;
        public required CueLevelSpecification cueLevelSpecification;
        public string? coreParametersBoosterKey;
    }

    public sealed class PlayerAssistant
    {
        public required string assistantKey;
        public bool isEnoughCharge;
    }
}
