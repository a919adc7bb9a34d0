/*
 * Exposes the position to show, which may be null, so test it first.
 */
using System.Numerics;

namespace Common.Core.Components.BlastHitToShow;

public interface IModel
{
    Vector3? showPosition { get; }
}
