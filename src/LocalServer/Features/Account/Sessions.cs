using Common.Players;

namespace LocalServer.Features;

public sealed class Sessions : Feature<Sessions.State>
{
    public override void Fill(Snapshot snapshot) => snapshot.session = new() { sessionNumber = state.count };

    internal void Count(ClientInfo client) => state = new State { count = state.count + 1, lastUtc = now, lastClient = client };

    public sealed class State
    {
        public int count;
        public DateTime lastUtc;
        public ClientInfo? lastClient;
    }
}
