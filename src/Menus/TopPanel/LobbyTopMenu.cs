/*
 * Passes the state of the lobby's top strip on to its slots. The owner builds a Context and gives
 * it to Prepare, which hands each part to the slot made for it. The slots themselves are created
 * by Build in the other half of the class, so Prepare and the slot properties need a built menu.
 * Through the properties other code reaches a single slot, for example to listen to it or refresh
 * it alone.
 */
using Client.Ui.Views.Badges;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Ui.LobbyTopMenu;

/// <summary>The strip above all screens of the lobby.</summary>
public sealed partial class LobbyTopMenu : BaseMenu, IMenu<LobbyTopMenu.Context>
{
    private PlayerProfileSlotWidget _playerProfileSlotWidget;
    private ClubsPointsSlotWidget _clubsPointsSlotWidget;
    /// <summary>
    /// Created with the gem icon, while the soft currency has the coin; both are of one type, so
    /// the compiler won't notice if they are swapped.
    /// </summary>
    private CurrencySlotWidget _hardCurrencySlotWidget;
    private CurrencySlotWidget _softCurrencySlotWidget;
    private CuesProgressPointsSlotWidget _cuesProgressPointsSlotWidget;
    private PveEnergySlotWidget _pveEnergySlotWidget;
    private CurrentMenuNameSlotWidget _currentMenuNameSlotWidget;
    private MailSlotWidget _mailSlotWidget;
    private BackButtonSlotWidget _backButtonSlotWidget;

    public PlayerProfileSlotWidget playerProfileSlotWidget => _playerProfileSlotWidget;
    public ClubsPointsSlotWidget clubsPointsSlotWidget => _clubsPointsSlotWidget;
    public CurrencySlotWidget hardCurrencySlotWidget => _hardCurrencySlotWidget;
    public CurrencySlotWidget softCurrencySlotWidget => _softCurrencySlotWidget;
    public CuesProgressPointsSlotWidget cuesProgressPointsSlotWidget => _cuesProgressPointsSlotWidget;
    public PveEnergySlotWidget pveEnergySlotWidget => _pveEnergySlotWidget;
    public CurrentMenuNameSlotWidget currentMenuNameSlotWidget => _currentMenuNameSlotWidget;
    public MailSlotWidget mailSlotWidget => _mailSlotWidget;
    public BackButtonSlotWidget backButtonSlotWidget => _backButtonSlotWidget;

    /// <summary>
    /// Sets the whole strip, not just what changed: a context without mail hides the mail slot even
    /// if it was visible before. To keep a slot, its part must be given again.
    /// </summary>
    public void Prepare(Context context)
    {
        _playerProfileSlotWidget.Prepare(context.profile);
        _clubsPointsSlotWidget.Prepare(context.clubsPoints);
        _currentMenuNameSlotWidget.Prepare(context.currentMenuName);
        _backButtonSlotWidget.Prepare(context.backButton);
        // Hard and soft currency share the type Currency, so only the names keep these two lines
        // apart.
        _hardCurrencySlotWidget.Prepare(context.hardCurrency);
        _softCurrencySlotWidget.Prepare(context.softCurrency);
        _cuesProgressPointsSlotWidget.Prepare(context.cuesProgressPoints);
        _pveEnergySlotWidget.Prepare(context.pveEnergy);
        _mailSlotWidget.Prepare(context.mail);
    }

    /// <summary>A slot without its part is hidden.</summary>
    public sealed record Context
    {
        /// <summary>
        /// Each part is optional and null by default, so a screen names only the slots it wants.
        /// </summary>
        public Profile? profile { get; init; }
        public BackButton? backButton { get; init; }
        public CurrentMenuName? currentMenuName { get; init; }
        public ClubsPoints? clubsPoints { get; init; }
        public Currency? hardCurrency { get; init; }
        public Currency? softCurrency { get; init; }
        public CuesProgressPoints? cuesProgressPoints { get; init; }
        public PveEnergy? pveEnergy { get; init; }
        public Mail? mail { get; init; }

        public sealed record Profile(ProfileAvatarView avatar, string playerName, bool nicknameIsGolden, int accountProgressLevelIndex)
        {
            /// <summary>
            /// Not a constructor argument, so a profile made without it has the default value of
            /// BadgesCount.
            /// </summary>
            public BadgesCount notificationsCount { get; init; }

            /// <summary>The usual ball where there is none.</summary>
            public SceneObject? accountProgressBackground { get; init; }
        }

        /// <summary>
        /// Empty on purpose of its use: an instance means the button shows, null means it doesn't.
        /// </summary>
        public sealed record BackButton;

        public sealed record CurrentMenuName(string name);

        public sealed record ClubsPoints(Views.GeneralProgressRoadMap.SummaryView summaryView, bool isButtonActive);

        /// <summary>
        /// The full amount; CurrencySlotWidget shortens it for display.
        /// </summary>
        public sealed record Currency(long amount, bool isButtonActive);

        public sealed record CuesProgressPoints(Views.CuesCollectionProgression.SummaryView summaryView, bool isButtonActive);

        public sealed record PveEnergy(PveEnergy.IMode mode, bool isButtonActive)
        {
            /// <summary>
            /// Has no members and only marks what may stand as a mode. PveEnergySlotWidget.Fill
            /// tells the modes apart by type and throws for one it doesn't know.
            /// </summary>
            public interface IMode;

            /// <summary>
            /// Amount may exceed maxAmount and then counts as full. The countdown is null when no
            /// recharge is to be shown, and the timer is then hidden.
            /// </summary>
            public sealed record TicketsMode(long amount, long maxAmount, CountdownTimerContext? rechargingCountdownTimerContext) : IMode;

            /// <summary>
            /// Has no amounts, since the slot shows an infinity sign here; the countdown is
            /// required, because its timer is launched without a check.
            /// </summary>
            public sealed record FreePeriodMode(CountdownTimerContext countdownTimerContext) : IMode;
        }

        public sealed record Mail(BadgesCount mailBadgesCount);
    }
}
