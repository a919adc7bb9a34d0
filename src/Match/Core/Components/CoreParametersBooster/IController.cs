/*
 * Switches an effect on or off, found by its key.
 */
namespace Common.Core.Components.CoreParametersBooster;

public interface IController
{
    void SetEffectActive(string effectKey, bool isActive);
}
