/*
 * Brings the ads tracking service in line with the age of the local account. It may run more than
 * once in a login: the first run initializes the service, and a later one only passes the age on,
 * which may have changed since.
 */
using System.Collections;
using Client.Services.LocalStorage;
using Client.Ui.EulaMenu;
using Common.DataTypes;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using TrackingAge = QuarnMobile.AdsTracking.Age;

namespace Client.Scenarios.PlayerInitialization.Internal.Authorization;

/// <summary>Starts the advertising id's service with the player's age. Where the system will ask for consent, the game first says why.</summary>
public sealed class InitializeAttScenario(LoginContext context)
{
    public IEnumerator Process()
    {
        var globalContext = context.globalContext;
        // An age that isn't set becomes NotSpecified, not Adult, so such a player doesn't get the
        // menu below.
        var age = globalContext.localAccountModel.age switch
        {
            Age.Adult => TrackingAge.Adult,
            Age.Child => TrackingAge.Child,
            _ => TrackingAge.NotSpecified
        };
        if (globalContext.adsTrackingModel.initialized)
        {
            globalContext.adsTrackingController.ChangeAge(age);
            yield break;
        }
        if (age == TrackingAge.Adult && globalContext.device.isIos && !globalContext.storage.Read(Schema.attSeen, false))
        {
            yield return context.menuManager.Run<AttPrecedeMenu>(AttPrecedeScenario);
            // Written after the menu is left, so a game closed while it is open shows it again
            // next time.
            globalContext.storage.Write(Schema.attSeen, true);
        }
        // A failed start is thrown on to the scenario that runs this one.
        yield return globalContext.adsTrackingController.Initialize(age).AwaitWithExceptionRethrow();
    }

    private static IEnumerator AttPrecedeScenario(AttPrecedeMenu menu) => menu.allowClickRegistrator.WaitProcess();
}
