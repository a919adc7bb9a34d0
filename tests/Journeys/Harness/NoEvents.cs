using LocalServer;

namespace Journeys;

/// <summary>No bull's-eye, win streak or brawl, however many club points a journey's player has.</summary>
public sealed class NoEvents : Feature, ITurnsEventsOff;
