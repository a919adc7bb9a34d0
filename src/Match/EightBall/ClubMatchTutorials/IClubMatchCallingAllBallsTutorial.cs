/*
 * Tells whether the all-balls calling hint is available, and records its showing.
 */
namespace Client.Core.ClubMatchTutorials;

public interface IClubMatchCallingAllBallsTutorial : IClubMatchTutorials
{
    bool isAvailable { get; }

    void SetHintShown();
}
