/*
 * Holds which of the two calling hints are available.
 */
namespace Common.GameplayProtocols.Player.ClubMatchCallingPocketTutorials;

public sealed class ServerContext
{
    public bool isCalling8BallAvailable;
    public bool isCallingAllBallsAvailable;
}
