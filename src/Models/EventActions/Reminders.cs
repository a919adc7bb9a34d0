namespace Client.Reminder
{
    /// <summary>What decides when the lobby shows an offer again unasked.</summary>
    public sealed class Components
    {
        public MatchResultObserver.Component matchResultObserver { get; } = new();
    }

    namespace MatchResultObserver
    {
        public interface IShownResultHandler
        {
            /// <summary>To be called once the player has seen the result.</summary>
            void Handle(bool isWin);
        }

        public interface IController
        {
            IShownResultHandler GetClubMatchResultHandler();
            IShownResultHandler GetMatchmakingResultHandler();
        }

        /// <summary>Each result first discards the one before it.</summary>
        public interface IEvents
        {
            event Action? onMatchResultDiscarded;
            event Action<bool>? onClubMatchResultApplied;
            event Action<bool>? onMatchmakingResultApplied;
        }

        public sealed class Component : IController, IEvents
        {
            private readonly Handler _clubMatchHandler;
            private readonly Handler _matchmakingHandler;

            public Component()
            {
                _clubMatchHandler = new(this, isWin => onClubMatchResultApplied?.Invoke(isWin));
                _matchmakingHandler = new(this, isWin => onMatchmakingResultApplied?.Invoke(isWin));
            }

            public event Action? onMatchResultDiscarded;
            public event Action<bool>? onClubMatchResultApplied;
            public event Action<bool>? onMatchmakingResultApplied;

            public IShownResultHandler GetClubMatchResultHandler() => _clubMatchHandler;

            public IShownResultHandler GetMatchmakingResultHandler() => _matchmakingHandler;

            private sealed class Handler(Component owner, Action<bool> apply) : IShownResultHandler
            {
                public void Handle(bool isWin)
                {
                    owner.onMatchResultDiscarded?.Invoke();
                    apply(isWin);
                }
            }
        }
    }
}
