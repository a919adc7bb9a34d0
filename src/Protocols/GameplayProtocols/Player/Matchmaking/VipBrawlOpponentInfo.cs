/*
 * Marks a VIP brawl opponent by type, adding nothing to the base.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class VipBrawlOpponentInfo : BaseOpponentInfo;
