/*
 * Carries a single collection rank index, zero until the creator sets it.
 */
namespace Common.Core.Components.DataTypes;

public class CueCollectionRankContext
{
    public int index;
}
