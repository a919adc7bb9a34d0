using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.FirstLeagueTutorial;

public sealed class ServerContext
{
    public IState? state;

    /// <summary>By the index of the league.</summary>
    public required Dictionary<int, League> leagues;

    public sealed class League
    {
        public required PlacesReward[] placesRewards;

        /// <summary>With so many points the player goes up at once.</summary>
        public long? pointsToForceUp;

        public RangeRaw<long>? upLeaguePlacesRange;
        public RangeRaw<long>? downLeaguePlacesRange;
        public long? divisionCapacity;

        public sealed class PlacesReward
        {
            public required RangeRaw<long> placesRange;
            public required IClientGood[] clientGoods;
        }
    }
}
