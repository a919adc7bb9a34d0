/*
 * Holds the selected match kind; values start at 1, so set it explicitly.
 */
namespace Common.GameplayProtocols.Player.Pve.CurrentMatchSelection;

public sealed class ServerContext
{
    public MatchType currentMatchType;

    public enum MatchType
    {
        NoMoreLevels = 1,
        Episode = 2,
        BonusLevel = 3,
    }
}
