/*
 * Accepts the fall reason to show, with null meaning none.
 */
using Common.DataTypes;

namespace Common.Core.Components.FallReasonToShow;

public interface IController
{
    void Set(FallReason? fallReason);
}
