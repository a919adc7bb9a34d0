/*
 * Stores the player's control settings and sends each choice back to the client. The setters
 * change the state first and then push what is stored, while Fill puts the same values into the
 * snapshot, with the sensitivities to choose from. The defaults come from the content file.
 */
namespace LocalServer.Features;

/// <summary>The player's controls. A match applies a choice only when it comes back from here.</summary>
public sealed class ClientPrefs(ClientPrefs.Config config) : Feature<ClientPrefs.State>, IServes<Wire.ClientPrefs.IServer>
{
    private Wire.ClientPrefs.IClient.IReceiver client => Push<Wire.ClientPrefs.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.clientPrefs = new()
    {
        aimWheelAvailable = state.aimWheel,
        leftHanded = state.leftHanded,
        tableControlSensitivityKey = state.sensitivity,
        availableTableControlSensitivityKeys = config.sensitivities
    };

    public void SetAimWheelAvailable(bool available) => client.SetAimWheelAvailable(state.aimWheel = available);

    public void SetLeftHanded(bool leftHanded) => client.SetLeftHanded(state.leftHanded = leftHanded);

    public void SetTableControlSensitivityKey(string key)
    {
        // An unknown key is not stored, yet the push still goes out with the old key, which tells
        // the client what holds.
        if (config.sensitivities.Contains(key))
            state.sensitivity = key;
        client.SetTableControlSensitivityKey(state.sensitivity);
    }

    /// <summary>
    /// The defaults are copied when the section is created, so a later change of the config doesn't
    /// reach players who already have one.
    /// </summary>
    protected override State Create() => new() { aimWheel = config.aimWheel, leftHanded = config.leftHanded, sensitivity = config.sensitivity };

    public sealed class State
    {
        public bool aimWheel;
        public bool leftHanded;
        public required string sensitivity;
    }

    [ContentFile("Server/ClientPrefs")]
    public sealed record Config(bool aimWheel, bool leftHanded, string sensitivity, string[] sensitivities) : IChecked
    {
        /// <summary>
        /// Otherwise a new account would start with a key that the setter itself doesn't accept.
        /// </summary>
        public void Check(Content content) => Content.Require(sensitivities.Contains(sensitivity));
    }
}
