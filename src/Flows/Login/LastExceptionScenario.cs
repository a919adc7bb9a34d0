/*
 * Picks a screen for the exception that ended the last run and shows it between two analytics
 * events. Process asks ChooseScreen, which looks the exception's type up in the four lists; a type
 * in none of them gets the crash screen. The events are sent even when there is nothing to show,
 * so hasShownScreen is what says whether a screen came up.
 */
using System.Collections;
using Client.Misc;
using Common.Players;
using QuarnMobile.Exceptions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using MatchCodes = Common.Matches.IConnection.DisconnectCodes;
using PlayerCodes = Common.Players.IConnection.DisconnectCodes;

namespace Client.Scenarios.PlayerInitialization.Internal.Authorization.Errors;

/// <summary>Explains what ended the last run.</summary>
public sealed class LastExceptionScenario(LoginContext context)
{
    /// <summary>
    /// Types are compared exactly, here and in the lists below: a class derived from a listed one
    /// doesn't match and ends at the crash screen. The players and the match connection have
    /// separate exceptions of the same name, so both are listed.
    /// </summary>
    private static readonly Type[] _anotherDevice =
    [
        typeof(CandidateWasKickedException),
        typeof(PlayerCodes.LogInFromAnotherDeviceDisconnectException), typeof(MatchCodes.LogInFromAnotherDeviceDisconnectException)
    ];

    private static readonly Type[] _noInternet =
    [
        typeof(ConnectionLostException), typeof(ResolveHostException), typeof(InitializationTimeoutException),
        typeof(RequestTimeOutException), typeof(InternetCheckFailedException)
    ];

    private static readonly Type[] _serverOffline =
    [
        typeof(ServerUnreachableException),
        typeof(PlayerCodes.ServerShutdownDisconnectException), typeof(MatchCodes.ServerShutdownDisconnectException)
    ];

    /// <summary>The server meant these, or the login that follows says all there is to say.</summary>
    private static readonly Type[] _noScreen =
    [
        typeof(PlayerCodes.BannedDisconnectException), typeof(PlayerCodes.UnbannedDisconnectException),
        typeof(PlayerCodes.AccountAnonymizedDisconnectException), typeof(PlayerCodes.NicknameChangedDisconnectException),
        typeof(PlayerCodes.UnbindExternalAuthDisconnectException), typeof(PlayerCodes.AccountWasRedirectedDisconnectException),
        typeof(PlayerCodes.AccountRedirectionWasRemovedDisconnectException),
        typeof(RpcInterruptedException), typeof(SessionTokenNotFoundException)
    ];

    public bool hasShownScreen { get; private set; }

    public IEnumerator Process(ExceptionInfo exceptionInfo)
    {
        context.analytics.SendLastExceptionShownEvent();
        if (ChooseScreen(exceptionInfo) is { } screen)
        {
            // Set before the screen runs, so it is true already while the player is looking at it.
            hasShownScreen = true;
            yield return screen;
        }
        context.analytics.SendLastExceptionHiddenEvent();
    }

    private IEnumerator? ChooseScreen(ExceptionInfo exceptionInfo)
    {
        var screens = new ErrorScreens(context);
        // The lists have no type in common, so the order of the arms doesn't matter now; a type
        // put in two of them would go to the earlier arm.
        return exceptionInfo.GetExceptionType() switch
        {
            var type when _noScreen.Contains(type) => null,
            var type when _anotherDevice.Contains(type) => screens.LoginFromAnotherDeviceScenario(),
            var type when _noInternet.Contains(type) => screens.NoInternetScenario(new LogData(exceptionInfo)),
            var type when _serverOffline.Contains(type) => screens.ServerOfflineScenario(),
            _ => screens.InternalErrorScenario(new LogData(exceptionInfo))
        };
    }
}
