using Common.Core.Components.AimWheelAvailability;
using Orvex;

namespace Common.Core.Processes.UserInputs.CueWheelAim;

/// <summary>Shows the aim wheel only to players who want it.</summary>
public sealed class ViewRefresher
{
    private readonly SceneObject _controlAngleGo;
    private readonly IModel _aimWheelAvailabilityModel;
    private readonly IEvents _aimWheelAvailabilityEvents;

    public ViewRefresher(SceneObject controlAngleGo, IModel aimWheelAvailabilityModel, IEvents aimWheelAvailabilityEvents)
    {
        _controlAngleGo = controlAngleGo;
        _aimWheelAvailabilityModel = aimWheelAvailabilityModel;
        _aimWheelAvailabilityEvents = aimWheelAvailabilityEvents;
        _aimWheelAvailabilityEvents.onAimWheelAvailableChangedExternal += Refresh;
    }

    public void Deinitialize() => _aimWheelAvailabilityEvents.onAimWheelAvailableChangedExternal -= Refresh;

    private void Refresh() => _controlAngleGo.SetActive(_aimWheelAvailabilityModel.isAvailable);
}
