using Common.GameplayProtocols.Player.Goods;
using EpisodeFinish = Common.GameplayProtocols.Player.Pve.EpisodeFinish;

namespace Client.Player.Pve.Episodes
{
    using global::Common.GameplayProtocols.Player.Pve.Episodes;

    /// <summary>Only while the mode is active.</summary>
    public interface IModel
    {
        IReadOnlyDictionary<string, ServerContext.ActiveState.Episode> episodes { get; }
        List<string> episodesOrder { get; }
    }

    public interface IEvents
    {
        event Action? onBecameAvailable;
        event Action<string>? onEpisodeActivated;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
    {
        public event Action? onBecameAvailable;
        public event Action<string>? onEpisodeActivated;

        public IReadOnlyDictionary<string, ServerContext.ActiveState.Episode> episodes => active.episodes;
        public List<string> episodesOrder => active.episodesOrder;

        private ServerContext.ActiveState active => (ServerContext.ActiveState)state.currentState;

        void IClient.IReceiver.BecomeAvailable(ServerContext.ActiveState activeState)
        {
            state.currentState = activeState;
            onBecameAvailable?.Invoke();
        }

        void IClient.IReceiver.ActivateEpisode(string episodeKey)
        {
            episodes[episodeKey].unlocked = true;
            onEpisodeActivated?.Invoke(episodeKey);
        }
    }
}

namespace Client.Player.Pve.EpisodesProgress
{
    using global::Common.GameplayProtocols.Player.Pve.EpisodesProgress;

    /// <summary>While the mode isn't active, only <see cref="noMoreLevels"/> may be asked.</summary>
    public interface IModel
    {
        string currentEpisodeKey { get; }
        int currentEpisodeLevelIndex { get; }
        EpisodeLevelContext currentEpisodeLevelContext { get; }
        bool noMoreLevels { get; }
        bool isWaitingForEpisodeFinishApply { get; }
    }

    public interface IController
    {
        IAsyncOperation<IAppliedGood> ApplyEpisodeFinish();
    }

    public interface IEvents
    {
        event Action? onProgressChanged;
        event Action? onNoMoreLevels;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext progress)
        : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
    {
        private readonly EpisodeFinish.IServer.ISender _server = context.GetSender<EpisodeFinish.IServer.ISender>();

        public event Action? onProgressChanged;
        public event Action? onNoMoreLevels;

        public string currentEpisodeKey => active.currentEpisodeKey;
        public int currentEpisodeLevelIndex => active.currentEpisodeLevelIndex;
        public EpisodeLevelContext currentEpisodeLevelContext => active.currentEpisodeLevelContext;
        public bool noMoreLevels => progress.state is ServerContext.ActiveState { noMoreLevels: true };
        public bool isWaitingForEpisodeFinishApply => active.isWaitingForEpisodeFinishApply;

        private ServerContext.ActiveState active => (ServerContext.ActiveState)progress.state;

        public IAsyncOperation<IAppliedGood> ApplyEpisodeFinish() => _server.ApplyEpisodeFinish();

        void IClient.IReceiver.Activate(ServerContext.ActiveState activeStateContext) => progress.state = activeStateContext;

        void IClient.IReceiver.UpdateProgress(ServerContext.ActiveState activeStateContext)
        {
            progress.state = activeStateContext;
            onProgressChanged?.Invoke();
        }

        void IClient.IReceiver.NoMoreLevels(ServerContext.ActiveState activeStateContext)
        {
            progress.state = activeStateContext;
            onNoMoreLevels?.Invoke();
        }
    }
}

namespace Client.Player.Pve.WinStreakBonus
{
    using global::Common.GameplayProtocols.Player.Pve.WinStreakBonus;

    public interface IModel
    {
        /// <summary>The rest may be asked only then.</summary>
        bool isActive { get; }

        int winStreak { get; }
        int maxWinStreak { get; }
        int currentBonusHits { get; }
    }

    public interface IEvents
    {
        event Action? onStreakChanged;
        event Action? onStateChanged;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext bonus) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
    {
        public event Action? onStreakChanged;
        public event Action? onStateChanged;

        public bool isActive => bonus.state is ServerContext.ActiveState;
        public int winStreak => active.winStreak;
        public int maxWinStreak => active.bonusHits.Length - 1;
        public int currentBonusHits => active.bonusHits[winStreak];

        private ServerContext.ActiveState active => (ServerContext.ActiveState)bonus.state;

        void IClient.IReceiver.ChangeStreak(int streak)
        {
            active.winStreak = streak;
            onStreakChanged?.Invoke();
        }

        void IClient.IReceiver.ChangeState(ServerContext.IState state)
        {
            bonus.state = state;
            onStateChanged?.Invoke();
        }
    }
}
