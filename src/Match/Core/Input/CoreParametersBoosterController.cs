using Common.Core.Components.CoreParametersBooster;

namespace Common.Core.Input;

public sealed class CoreParametersBoosterController(IController boosterController) : ICoreParametersBoosterController
{
    public void SetEffectActive(string effectKey, bool isActive) => boosterController.SetEffectActive(effectKey, isActive);
}
