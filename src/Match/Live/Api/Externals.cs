using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Client.Core.Dialogs;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Pool8.Api;

// All that a live match knows of the world around it.

public interface IExternalModel
{
    /// <summary>The connection to the match server stands.</summary>
    bool active { get; }
}

public interface IExternalMatchStateModel
{
    /// <summary>Of the state that was applied last.</summary>
    int stateId { get; }
    bool hasReceivedMatchStateResults { get; }
    bool hasReceivedMatchStates { get; }
}

/// <summary>Hands out each state and result once, and none before its time.</summary>
public interface IExternalMatchStateController
{
    bool TryConsumeMatchStateResult(int stateId, DateTime utcNow, [NotNullWhen(true)] out MatchStateResult? matchStateResult);
    bool TryConsumeNewMatchState(DateTime utcNow, [NotNullWhen(true)] out MatchState? matchState);
}

public interface IExternalCommandConsumer
{
    /// <summary>Plays the opponent's gestures up to this time.</summary>
    void TickCommandStream(DateTime fixedTimeUtc);

    /// <summary>Those that are due, oldest first.</summary>
    BaseCommand[] ConsumeCommands(DateTime fixedUtcNow, int stateId);
}

/// <summary>Without a connection nothing is sent.</summary>
public interface IExternalCommandsSender
{
    /// <param name="final">The command ends its gesture.</param>
    void SendCommand(BaseCommand command, bool final);

    /// <summary>For the cue's charge: a process that waits for the server's answer.</summary>
    IEnumerator SendCommandAsync(BaseCommand command);

    /// <summary>True when the server has accepted it.</summary>
    IAsyncOperation<bool> Forfeit();
    void SetTimeoutReached(int stateId);
    void SetAttemptWatched(int stateId);
}

public interface IExternalControlPreferences : IControlPreferencesController
{
    bool aimWheelAvailable { get; }
    bool leftHanded { get; }
    string tableControlSensitivityKey { get; }
    string[] availableTableControlSensitivityKeys { get; }
}

public interface IExternalOpponentConnectionStateModel
{
    bool isConnected { get; }
}

public interface IExternalOpponentConnectionStateEvents
{
    event Action? onStateChanged;
}

public interface IExternalAnalytics
{
    void SendAction(BaseAction baseAction);
}

public abstract class BaseAction;

public sealed class CuePullEndWithHitAction : BaseAction
{
    /// <summary>How long the cue was pulled, in seconds.</summary>
    public float inForceTime;
}

/// <summary>The table differed from the server's, and was replaced by it.</summary>
public sealed class InvalidPhysicsHashAction : BaseAction;
