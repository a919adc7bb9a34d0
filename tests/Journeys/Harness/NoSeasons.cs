using LocalServer;

namespace Journeys;

/// <summary>Seasons and leagues stay locked, however many club points a journey's player has.</summary>
public sealed class NoSeasons : Feature, IHoldsBack<Seasons>, IHoldsBack<Leagues>
{
    public bool isHoldingBack => true;
}
