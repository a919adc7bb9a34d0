/*
 * Offers the account side of the player to the rest of the client. Each component sits in one
 * private field and is shown through narrow interfaces: models to read, events to subscribe to,
 * controllers to send requests. The properties only forward, so the model and the events of a
 * feature are one and the same object, and a listener finds the model already updated when its
 * event is raised.
 */
using ICheatsSender = Common.GameplayProtocols.Player.Cheats.IServer.ISender;

namespace Client.Player;

public partial interface IPlayer
{
    Timer.IModel timer { get; }
    Currency.IModel softCurrencyModel { get; }
    Currency.IEvents softCurrencyEvents { get; }
    /// <summary>
    /// Both currencies use the same interface types, so the compiler won't notice if soft and hard
    /// are mixed up here or in the forwarding properties.
    /// </summary>
    Currency.IModel hardCurrencyModel { get; }
    Currency.IEvents hardCurrencyEvents { get; }
    Stats.IModel statsModel { get; }
    Stats.IEvents statsEvents { get; }
    AccountProgress.IModel accountProgressModel { get; }
    AccountProgress.IEvents accountProgressEvents { get; }
    /// <summary>
    /// Check stopping before reading the other members, which throw while no stop is announced.
    /// </summary>
    ServerDelayedStopNotifier.IModel serverDelayedStopNotifierModel { get; }
    ServerDelayedStopNotifier.IEvents serverDelayedStopNotifierEvents { get; }
    ForceServerRedirect.IModel forceServerRedirectModel { get; }
    ForceServerRedirect.IEvents forceServerRedirectEvents { get; }
    ClientPrefs.IModel clientPrefsModel { get; }
    ClientPrefs.IController clientPrefsController { get; }
    ClientPrefs.IEvents clientPrefsEvents { get; }
    /// <summary>
    /// There is no model beside it, because the component keeps no state: a listener that
    /// subscribes after a push has missed it.
    /// </summary>
    RateUs.IController rateUsController { get; }
    RateUs.IEvents rateUsEvents { get; }

    Cheats.IModel cheatsModel { get; }
    ICheatsSender cheatsController { get; }
}

partial class Player
{
    /// <summary>
    /// The fields have the concrete types because one object has to serve several of the interfaces
    /// below. They are readonly, so a subscription can't be left behind on a replaced component.
    /// </summary>
    private readonly SoftCurrency.PlayerComponent _softCurrency;
    private readonly HardCurrency.PlayerComponent _hardCurrency;
    private readonly Stats.PlayerComponent _stats;
    private readonly AccountProgress.PlayerComponent _accountProgress;
    private readonly ServerDelayedStopNotifier.PlayerComponent _serverDelayedStopNotifier;
    private readonly ForceServerRedirect.PlayerComponent _forceServerRedirect;
    private readonly ClientPrefs.PlayerComponent _clientPrefs;
    private readonly RateUs.PlayerComponent _rateUs;
    private readonly Cheats.PlayerComponent _cheats;

    /// <summary>
    /// Held by its interface alone: the timer has no events or controller to show, so no field of
    /// the component's type is needed.
    /// </summary>
    public Timer.IModel timer { get; }
    public Currency.IModel softCurrencyModel => _softCurrency;
    public Currency.IEvents softCurrencyEvents => _softCurrency;
    public Currency.IModel hardCurrencyModel => _hardCurrency;
    public Currency.IEvents hardCurrencyEvents => _hardCurrency;
    public Stats.IModel statsModel => _stats;
    public Stats.IEvents statsEvents => _stats;
    public AccountProgress.IModel accountProgressModel => _accountProgress;
    public AccountProgress.IEvents accountProgressEvents => _accountProgress;
    public ServerDelayedStopNotifier.IModel serverDelayedStopNotifierModel => _serverDelayedStopNotifier;
    public ServerDelayedStopNotifier.IEvents serverDelayedStopNotifierEvents => _serverDelayedStopNotifier;
    public ForceServerRedirect.IModel forceServerRedirectModel => _forceServerRedirect;
    public ForceServerRedirect.IEvents forceServerRedirectEvents => _forceServerRedirect;
    public ClientPrefs.IModel clientPrefsModel => _clientPrefs;
    public ClientPrefs.IController clientPrefsController => _clientPrefs;
    public ClientPrefs.IEvents clientPrefsEvents => _clientPrefs;
    public RateUs.IController rateUsController => _rateUs;
    public RateUs.IEvents rateUsEvents => _rateUs;

    public Cheats.IModel cheatsModel => _cheats;
    /// <summary>
    /// The protocol's own sender, since the cheats have no controller interface of their own as the
    /// preferences do.
    /// </summary>
    public ICheatsSender cheatsController => _cheats.controller;
}
