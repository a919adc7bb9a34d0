using Common.GameplayProtocols.Player.Goods;

namespace Client.Player.CueGiftTutorial
{
    using global::Common.GameplayProtocols.Player.CueGiftTutorial;

    public interface IController
    {
        IAsyncOperation<IAppliedGood> ConsumeCueGift();
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Tutorial.Flag<IClient>(context, state.isFinished), IClient.IReceiver, IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public IAsyncOperation<IAppliedGood> ConsumeCueGift() => _server.ConsumeCueGift();
    }
}

namespace Client.Player.FirstLootBoxOpenTutorial
{
    using global::Common.GameplayProtocols.Player.FirstLootBoxOpenTutorial;

    public interface IModel : Tutorial.IModel
    {
        string lootBoxKey { get; }
    }

    public interface IController
    {
        IAsyncOperation<IAppliedGood> ConsumeRewards(int index);
    }

    public interface IAccelerationBuyer
    {
        IAsyncOperation<IAppliedGood> Buy(int slotIndex);
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : Tutorial.Flag<IClient>(context, state.isFinished), IClient.IReceiver, IModel, IController, IAccelerationBuyer
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public string lootBoxKey { get; } = state.lootBoxKey;

        public IAsyncOperation<IAppliedGood> ConsumeRewards(int index) => _server.ConsumeRewards(index);

        public IAsyncOperation<IAppliedGood> Buy(int slotIndex) => _server.ConsumeRewardsForHard(slotIndex);
    }
}

namespace Client.Player.WelcomeLootBoxOpenTutorial
{
    using global::Common.GameplayProtocols.Player.WelcomeLootBoxOpenTutorial;

    public interface IModel : Tutorial.IModel
    {
        /// <summary>The key of the box's preset.</summary>
        string lootBoxKey { get; }
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Tutorial.Flag<IClient>(context, state.isFinished), IClient.IReceiver, IModel
    {
        public string lootBoxKey { get; } = state.lootBoxKey;
    }
}
