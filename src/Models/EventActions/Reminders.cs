namespace Client.Reminder
{
    /// <summary>What decides when the lobby shows an offer again unasked.</summary>
    public sealed class Components
    {
        /// <summary>Of the match whose result was shown last.</summary>
        private bool? _isWin;

        public Components(Player.IPlayer player)
        {
            starterPack = new(() => _isWin == true && player.starterPackModel.needShow);
            bankruptcyOffer = new(() => _isWin == false && player.bankruptcyOfferModel.needShow);
            hardOfferFirstWatch = new(() => player.hardOfferModel.isFirstWatch);
            player.starterPackEvents.onNeedWatchChanged += starterPack.Check;
            player.bankruptcyOfferEvents.onNeedShowChanged += bankruptcyOffer.Check;
            player.hardOfferEvents.onFirstWatchActivated += hardOfferFirstWatch.Check;
            player.hardOfferEvents.onActivated += hardOfferFirstWatch.Check;
            player.hardOfferEvents.onDeactivated += hardOfferFirstWatch.Check;
            matchResultObserver.onMatchResultDiscarded += () => SetResult(null);
            matchResultObserver.onClubMatchResultApplied += isWin => SetResult(isWin);
            matchResultObserver.onMatchmakingResultApplied += isWin => SetResult(isWin);
        }

        public MatchResultObserver.Component matchResultObserver { get; } = new();
        public OfferReminder starterPack { get; }
        public OfferReminder bankruptcyOffer { get; }
        public OfferReminder hardOfferFirstWatch { get; }

        private void SetResult(bool? isWin)
        {
            _isWin = isWin;
            starterPack.Check();
            bankruptcyOffer.Check();
        }
    }

    /// <summary>Whether the moment has come for an offer that waits to be seen.</summary>
    public sealed class OfferReminder(Func<bool> isDue)
    {
        public event Action? onNeedShowChanged;

        public bool needShow { get; private set; } = isDue();

        internal void Check()
        {
            if (needShow == isDue())
                return;
            needShow = !needShow;
            onNeedShowChanged?.Invoke();
        }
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
