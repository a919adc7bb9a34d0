namespace Journeys;

/// <summary>The game as it is played: the server holds nothing back. Cheats serve to end the matches.</summary>
public abstract class WholeGameJourney(params Type[] extraTypes) : Journey(allowsCheats: true, extraTypes: extraTypes)
{
    protected override bool makesOffers => true;
    protected override bool hasSeasons => true;
    protected override bool hasEvents => true;
    protected override bool hasOnboarding => true;
}
