/*
 * Current pull and forces; test isValidPullValue before treating the pull as a strike.
 */
using Quelnum;

namespace Common.Core.Components.CuePull;

public interface IModel
{
    /// <summary>Pulled far enough to strike.</summary>
    bool isValidPullValue { get; }
    quelnum force { get; }
    quelnum rawForce { get; }
    float cuePullValue { get; }
    quelnum forceNorm { get; }
}
