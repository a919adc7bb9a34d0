using Common.Core.Pve.Api;

namespace Client.Player.Pve.EpisodeMatchLobby
{
    using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;

    public interface IController
    {
        /// <summary>Fails with a <see cref="ValidationException"/> if what was chosen can't be had.</summary>
        IAsyncOperation RequestMatch(MatchRequest matchRequest);
    }

    public sealed class PlayerComponent(PlayerContext context) : IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public IAsyncOperation RequestMatch(MatchRequest matchRequest) => _server.RequestMatch(matchRequest);
    }
}

namespace Client.Player.Pve.EpisodeMatch
{
    using Common.GameplayProtocols.Player.Pve.EpisodeMatch;

    public interface IModel
    {
        bool running { get; }
        MatchServerContext? matchServerContext { get; }
    }

    public interface IController
    {
        IAsyncOperation WriteMatchResult(MatchResultClientContext matchResultClientContext);
    }

    public interface IEvents
    {
        /// <summary>With whether it was won.</summary>
        event Action<bool>? onMatchFinished;
    }

    public sealed class PlayerComponent(PlayerContext context) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public event Action<bool>? onMatchFinished;

        public bool running => matchServerContext != null;
        public MatchServerContext? matchServerContext { get; private set; }

        public IAsyncOperation WriteMatchResult(MatchResultClientContext matchResultClientContext) => _server.WriteMatchResult(matchResultClientContext);

        void IClient.IReceiver.StartMatch(MatchServerContext matchServerContext) => this.matchServerContext = matchServerContext;

        void IClient.IReceiver.FinishMatch(bool won)
        {
            matchServerContext = null;
            onMatchFinished?.Invoke(won);
        }
    }
}

namespace Client.Player.Pve.CoreTransmitter
{
    using Common.GameplayProtocols.Player.Pve.CoreTransmitter;

    /// <summary>Tells the server what a level has done already.</summary>
    public interface IController
    {
        IAsyncOperation BuyAttempts(string matchId, int simulationId);
        IAsyncOperation BuyBuff(BuffType buffType, string matchId, int simulationId);
        IAsyncOperation ConsumeBuff(BuffType buffType, string matchId, int simulationId);
        IAsyncOperation RechargeCue(string cueKey);
        IAsyncOperation ConsumeCueCharge(string cueKey);
        IAsyncOperation SetAutoChargeUp(string cueKey, bool isAutoChargeUp);
    }

    public sealed class PlayerComponent(PlayerContext context) : IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public IAsyncOperation BuyAttempts(string matchId, int simulationId) => _server.BuyAttempts(matchId, simulationId);

        public IAsyncOperation BuyBuff(BuffType buffType, string matchId, int simulationId) => _server.BuyBuff(ConvertBuffType(buffType), matchId, simulationId);

        public IAsyncOperation ConsumeBuff(BuffType buffType, string matchId, int simulationId) => _server.ConsumeBuff(ConvertBuffType(buffType), matchId, simulationId);

        public IAsyncOperation RechargeCue(string cueKey) => _server.RechargeCue(cueKey);

        public IAsyncOperation ConsumeCueCharge(string cueKey) => _server.ConsumeCueCharge(cueKey);

        public IAsyncOperation SetAutoChargeUp(string cueKey, bool isAutoChargeUp) => _server.SetAutoChargeUp(cueKey, isAutoChargeUp);

        // by name: the wire numbers them differently
        private static SpendableBuffType ConvertBuffType(BuffType buffType)
            => BuffTypes.spendable.Contains(buffType) ? Enum.Parse<SpendableBuffType>($"{buffType}") : throw new ArgumentOutOfRangeException(nameof(buffType));
    }
}
