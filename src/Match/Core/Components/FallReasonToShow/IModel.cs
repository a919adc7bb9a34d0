/*
 * Exposes the fall reason to show, null when there is none.
 */
using Common.DataTypes;

namespace Common.Core.Components.FallReasonToShow;

public interface IModel
{
    FallReason? fallReason { get; }
}
