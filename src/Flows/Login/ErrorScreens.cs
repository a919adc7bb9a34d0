/*
 * Builds the coroutines of the login's error screens and wires their buttons to support, the store
 * or the way out. The plain screens go through Show, which ends at the continue button.
 * UpdateClientScenario and BanScenario loop on a token that no one else holds, so nothing here
 * cancels them; a ban with an end asks for a restart when its time is up.
 */
using System.Collections;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Services.Supportico;
using Client.Ui.Error;
using Common.CancellationToken;
using Common.DataTypes;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.PlayerInitialization.Internal.Authorization.Errors;

/// <summary>Says why the game can't go on, and offers support. A screen ends when the player leaves it; two can't be left.</summary>
public sealed class ErrorScreens(LoginContext context)
{
    /// <summary>So that the server too has seen a ban end when the game asks again.</summary>
    private static readonly TimeSpan _banMargin = TimeSpan.FromSeconds(1);

    private readonly GlobalContext _globalContext = context.globalContext;
    private readonly IPresenter _support = context.globalContext.supporticoPresenter;

    /// <summary>
    /// The cause is formatted inside the lambda, so only when the player turns to support.
    /// </summary>
    public IEnumerator NoInternetScenario(LogData cause) =>
        Show<ConnectionLostMenu>(() => _support.ShowRequestListNoInternet(Describe(cause)));

    public IEnumerator InternalErrorScenario(LogData cause) => Show<CrashMenu>(() => _support.ShowRequestListCrash(Describe(cause)));

    public IEnumerator ServerOfflineScenario() => Show<TechnicalErrorMenu>(_support.ShowRequestListMaintenance);

    public IEnumerator PlayersMaxCountReachedScenario() => Show<PlayersMaxCountReachedMenu>(_support.ShowRequestListGeneral);

    public IEnumerator LoginFromAnotherDeviceScenario() => Show<LoggedInFromAnotherDeviceMenu>(_support.ShowRequestListGeneral);

    public IEnumerator UpdateClientScenario()
    {
        var device = _globalContext.device;
        // The device's system picks the store, and a device that is neither iOS nor Android gets
        // Other. Only Google Play has a support list of its own; the rest share the general one.
        var storeType = device.isIos ? StoreType.AppStore : device.isAndroid ? StoreType.GooglePlay : StoreType.Other;
        Action support = storeType == StoreType.GooglePlay ? _support.ShowRequestListGooglePlayUpdate : _support.ShowRequestListGeneral;
        return context.menuManager.Run<WrongVersionMenu, StoreType>(storeType, menu => new Builder()
            .AddAction(menu.updateClickRegistrator, () => device.OpenAddress(_globalContext.updateUrl))
            .AddAction(menu.supportClickRegistrator, support)
            .Build()
            .LoopProcess(new CancellationToken()));
    }

    /// <param name="length">What the server says is left of the ban, so that a wrong clock on the device doesn't matter. None is for ever.</param>
    public IEnumerator BanScenario(BanReason reason, TimeSpan? length)
    {
        // The device's clock serves only to measure what has passed. With 10 minutes left and a
        // device showing 12:00, the end is 12:10, whatever the true time is. A null length makes
        // the end null.
        var end = _globalContext.clock.GetUtcNow() + length;
        var texts = context.localizationModel;
        var ban = new BannedMenuContext
        {
            timeLeft = length,
            eulaAgreementUrl = texts.GetEulaAgreementUrl(),
            bannedText = texts.GetText(context.configuration.banReasonConfig.GetLocalizatedReason(reason))
        };
        // The loop gets CountDown as a callback with end captured, so each call measures against
        // the same moment.
        return context.menuManager.Run<BannedMenu, BannedMenuContext>(ban, menu => new Builder()
            .AddAction(menu.supportClickRegistrator, _support.ShowRequestListBanned)
            .AddAction(menu.hyperlinkWidget, () => _globalContext.device.OpenAddress(menu.hyperlinkWidget.linkClicked))
            .Build()
            .LoopProcess(new CancellationToken(), () => CountDown(menu, end)));
    }

    private static string Describe(LogData cause) => LogFormatter.FormatLogData(cause, needTime: false);

    private void CountDown(BannedMenu menu, DateTimeOffset? end)
    {
        // Subtracting from a null end gives null, so a ban for ever leaves here and asks for no
        // restart.
        if (end - _globalContext.clock.GetUtcNow() is not { } timeLeft)
            return;
        menu.UpdateExpirationTimer(timeLeft);
        // At 0.4 seconds past the end timeLeft is -0.4, still above -1, and the menu stays; from
        // -1 on the restart is requested. The timer above is therefore given slightly negative
        // values too.
        if (timeLeft <= -_banMargin)
            _globalContext.platformRestart.Request();
    }

    /// <summary>
    /// T picks the menu, and BaseErrorMenu guarantees the two buttons. Support doesn't end the
    /// loop, so the player comes back to the same screen.
    /// </summary>
    private IEnumerator Show<T>(Action support) where T : BaseErrorMenu =>
        context.menuManager.Run<T>(menu => new Builder().AddAction(menu.supportClickRegistrator, support).LoopUntil(menu.continueClickRegistrator));
}
