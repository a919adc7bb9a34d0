using Common.Core.Input;
using Common.Core.Replay.HistoryActions;
using Common.Core.Replay.HistoryActions.Repository;
using Orvex;

namespace Common.Core.Replay.InputControllerDecorators;

public sealed class PrepareMatchInputController(
    IPrepareMatchInputController input, Device device,
    IHolderController historyActionsHolderController, Timer.IModel timerModel)
    : BaseInputController(historyActionsHolderController, timerModel), IPrepareMatchInputController
{
    public void Prepare(byte[] physicsStateBytes, IPrepareMatchInputController.ScreenOverrideContext screenOverrideContext)
    {
        Record(new PrepareMatchHistoryAction
        {
            physicsStateBytes = physicsStateBytes,
            screenWidth = screenOverrideContext.screenWidth,
            screenHeight = screenOverrideContext.screenHeight,
            safeArea = screenOverrideContext.safeArea,
            runtimePlatform = device.platform,
        });
        input.Prepare(physicsStateBytes, screenOverrideContext);
    }
}
