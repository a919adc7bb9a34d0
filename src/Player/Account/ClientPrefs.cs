/*
 * Keeps the player's control preferences in step with the server. A setter on the controller side
 * only sends a request; the receiver method of the same name, called by the server, writes the
 * shared state and raises the matching event. The model reads that state directly, so it shows the
 * old value until the push arrives.
 */
using Common.GameplayProtocols.Player.ClientPrefs;

namespace Client.Player.ClientPrefs;

public interface IModel
{
    bool aimWheelAvailable { get; }
    bool isLeftHanded { get; }
    string tableControlSensitivityKey { get; }
    string[] availableTableControlSensitivityKeys { get; }
}

/// <summary>Each only asks: the value changes when the server pushes it back.</summary>
public interface IController
{
    void SetAimWheelAvailable(bool available);
    void SetLeftHanded(bool isLeftHanded);
    void SetTableControlSensitivityKey(string tableControlSensitivityKey);
}

/// <summary>
/// The events carry no value: a listener reads the new one from the model, which is already updated
/// by then.
/// </summary>
public interface IEvents
{
    event Action? onAimWheelAvailableChange;
    event Action? onLeftHandedChange;
    event Action? onTableControlSensitivityKeyChange;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onAimWheelAvailableChange;
    public event Action? onLeftHandedChange;
    public event Action? onTableControlSensitivityKeyChange;

    public bool aimWheelAvailable => state.aimWheelAvailable;
    public bool isLeftHanded => state.leftHanded;
    public string tableControlSensitivityKey => state.tableControlSensitivityKey;
    public string[] availableTableControlSensitivityKeys => state.availableTableControlSensitivityKeys;

    /// <summary>
    /// Public, and so apart from the explicit receiver method of the same name below: this one goes
    /// out to the server, that one comes in from it.
    /// </summary>
    public void SetAimWheelAvailable(bool available) => _server.SetAimWheelAvailable(available);

    public void SetLeftHanded(bool isLeftHanded) => _server.SetLeftHanded(isLeftHanded);

    public void SetTableControlSensitivityKey(string tableControlSensitivityKey) => _server.SetTableControlSensitivityKey(tableControlSensitivityKey);

    void IClient.IReceiver.SetAimWheelAvailable(bool available)
    {
        // State first, then the event, or listeners would read the old value. The event is raised
        // even if the pushed value equals the current one.
        state.aimWheelAvailable = available;
        onAimWheelAvailableChange?.Invoke();
    }

    void IClient.IReceiver.SetLeftHanded(bool leftHanded)
    {
        state.leftHanded = leftHanded;
        onLeftHandedChange?.Invoke();
    }

    void IClient.IReceiver.SetTableControlSensitivityKey(string tableControlSensitivityKey)
    {
        state.tableControlSensitivityKey = tableControlSensitivityKey;
        onTableControlSensitivityKeyChange?.Invoke();
    }
}
