namespace Common.Core.Input;

public interface ICoreParametersBoosterController
{
    void SetEffectActive(string effectKey, bool isActive);
}
