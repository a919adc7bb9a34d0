/*
 * Replaces the pull and its forces in one call, keeping them consistent.
 */
using Quelnum;

namespace Common.Core.Components.CuePull;

public interface IController
{
    void Set(float cuePullValue, quelnum forceNorm, quelnum force, quelnum rawForce);
}
