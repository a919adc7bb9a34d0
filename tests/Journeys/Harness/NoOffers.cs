using LocalServer;

namespace Journeys;

/// <summary>Keeps offers from popping up in the journeys that are about something else.</summary>
public sealed class NoOffers : Feature, IHoldsBack<IOffer>
{
    public bool isHoldingBack => true;
}
