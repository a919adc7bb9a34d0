/*
 * Handles the server's pushes on the client, recording points for tests to read.
 */
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Sample;

/// <summary>Serves the server's pushes.</summary>
public sealed class Player(IProcessor processor) : BaseRpcHandler<IClient>(processor), IClient.IReceiver
{
    public readonly List<int> points = [];

    public void AddPoints(int points) => this.points.Add(points);

    /// <summary>
    /// Refuses every time, which gives tests a push that fails.
    /// </summary>
    public void Stop() => throw new RefusedException();
}
