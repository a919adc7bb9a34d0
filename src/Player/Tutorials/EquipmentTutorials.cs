namespace Client.Player.SelectCueTutorial
{
    using global::Common.GameplayProtocols.Player.SelectCueTutorial;

    public interface IController
    {
        IAsyncOperation SelectCue(string cueKey);
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Tutorial.Flag<IClient>(context, state.isFinished), IClient.IReceiver, IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public IAsyncOperation SelectCue(string cueKey) => _server.SelectCue(cueKey);
    }
}

namespace Client.Player.UpgradeCueTutorial
{
    using global::Common.GameplayProtocols.Player.UpgradeCueTutorial;

    public interface IModel : Tutorial.IModel
    {
        bool isHardModeForced { get; }
    }

    public interface IEvents : Tutorial.IEvents
    {
        event Action? onHardModeForced;
    }

    public interface ICueUpgradeSoftBuyer
    {
        IAsyncOperation Buy(string cueKey);
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : Tutorial.Flag<IClient>(context, state.isFinished), IClient.IReceiver, IModel, IEvents, ICueUpgradeSoftBuyer
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public event Action? onHardModeForced;

        public bool isHardModeForced { get; private set; } = state.isHardModeForced;

        public IAsyncOperation Buy(string cueKey) => _server.UpgradeCue(cueKey);

        void IClient.IReceiver.SetHardModeForced()
        {
            isHardModeForced = true;
            onHardModeForced?.Invoke();
        }
    }
}

namespace Client.Player.SelectAssistantTutorial
{
    using global::Common.GameplayProtocols.Player.SelectAssistantTutorial;

    public interface IController
    {
        IAsyncOperation FinishTutorial();
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Tutorial.Flag<IClient>(context, state.isFinished), IClient.IReceiver, IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public IAsyncOperation FinishTutorial() => _server.FinishTutorial();
    }
}

namespace Client.Player.CoreParametersBoosterSelectTutorial
{
    using global::Common.GameplayProtocols.Player.CoreParametersBoosterSelectTutorial;

    public interface IController
    {
        IAsyncOperation FinishTutorial();
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Tutorial.Flag<IClient>(context, state.isFinished), IClient.IReceiver, IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public IAsyncOperation FinishTutorial() => _server.FinishTutorial();
    }
}
