using Common.Players;

namespace LocalServer.Features;

public sealed class Sessions : Feature<Sessions.State>
{
    /// <summary>Whether the last session died with the server. What was being played then wasn't left, and costs nothing.</summary>
    public bool isAfterBreakdown { get; private set; }

    public override void Fill(Snapshot snapshot) => snapshot.session = new() { sessionNumber = state.count };

    public override void OnDisconnected()
    {
        if (!server.Get<Operator>().isStopping)
            state.isOpen = false;
    }

    internal void Count(ClientInfo client)
    {
        isAfterBreakdown = state.isOpen;
        state = new State { count = state.count + 1, lastUtc = now, lastClient = client, isOpen = true };
    }

    public sealed class State
    {
        public int count;
        public DateTime lastUtc;
        public ClientInfo? lastClient;
        public bool isOpen;
    }
}
