/*
 * Keeps the last shown points and the last shown maximum apart.
 */
namespace Common.GameplayProtocols.Player.GeneralProgressRoadMap;

public sealed class ServerContext
{
    public int lastShownPoints;
    public int lastShownMaxProgress;
}
