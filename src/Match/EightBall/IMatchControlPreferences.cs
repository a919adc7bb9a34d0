using Common.Core.Pool8.Api;

namespace Client.Core;

/// <summary>How the player likes to control the match.</summary>
public interface IMatchControlPreferences : IExternalControlPreferences
{
    event Action? onAimWheelAvailableChange;
    event Action? onLeftHandedChange;
    event Action? onTableControlSensitivityKeyChange;
}
