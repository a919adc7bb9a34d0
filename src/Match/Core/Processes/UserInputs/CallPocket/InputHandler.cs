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
    public int? FindPocket(Vector2 place) => inputLockerModel.enableHandlers
        ? Utilities.FindPocket(billiardCamera.GetWorldPosition(place), billiardTableConfig.pockets, maxDistanceToPocketForCallByClick)
        : null;

    public void OnPointerClick(Vector2 clickPosition)
    {
        if (FindPocket(clickPosition) is not { } pocketId)
            return;
        callPocketInputController.CallPocket(pocketId);
        onPocketCalled?.Invoke(pocketId);
    }
}
