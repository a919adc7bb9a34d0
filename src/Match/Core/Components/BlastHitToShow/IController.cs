/*
 * Accepts a position to show and the acknowledgement that showing it is done.
 */
using System.Numerics;

namespace Common.Core.Components.BlastHitToShow;

public interface IController
{
    void SetNeedToShow(Vector3 position);
    void SetShown();
}
