using System.Numerics;
using Billiard.Physics;
using Common.Core.Camera;
using Common.Core.Components.InputLocker;
using Common.Core.Input;

namespace Common.Core.Processes.UserInputs.CallPocket;

/// <summary>A tap near a pocket calls it.</summary>
public sealed class InputHandler(ICallPocketInputController callPocketInputController, IModel inputLockerModel,
    IBilliardCamera billiardCamera, BilliardTableConfig billiardTableConfig, float maxDistanceToPocketForCallByClick)
{
    public event Action<int>? onPocketCalled;

    /// <returns>None away from the pockets, or while the player can do nothing.</returns>
    public int? FindPocket(Vector2 place)
    {
        if (!inputLockerModel.enableHandlers)
            return null;
        var pocketId = Utilities.GetClosestPocket(billiardCamera.GetWorldPosition(place), billiardTableConfig.pockets, out var distance);
        return pocketId < 0 || distance > maxDistanceToPocketForCallByClick ? null : pocketId;
    }

    public void OnPointerClick(Vector2 clickPosition)
    {
        if (FindPocket(clickPosition) is not { } pocketId)
            return;
        callPocketInputController.CallPocket(pocketId);
        onPocketCalled?.Invoke(pocketId);
    }
}
