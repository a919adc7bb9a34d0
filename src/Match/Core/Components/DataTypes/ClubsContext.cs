/*
 * Carries the club points that the Clubs component reads through.
 */
namespace Common.Core.Components.DataTypes;

public class ClubsContext
{
    public int clubPoints;
}
